import { isPlainObject, isString, pickBy, uniq } from 'es-toolkit';

import { textOf } from '@/lumo/src/utils/serverData';

import type { IHeaderProps } from './header';

type HeaderSettings = Pick<
  IHeaderProps,
  'title' | 'rightIcons' | 'iconConfig' | 'backgroundImage' | 'haveLogo' | 'haveBackIcon' | 'newBackIcon'
>;

/** The settings of a screen's or tab's top bar, which the back end may have sent. */
export function readHeader(header: unknown): HeaderSettings {
  const settings: Readonly<Record<string, unknown>> = isPlainObject(header) ? header : {};
  const { title, topIcons, iconConfig, backgroundImage, haveLogo, haveBackIcon, newBackIcon } = settings;
  return {
    title: textOf(title),
    rightIcons: Array.isArray(topIcons) ? uniq(topIcons.filter(isString)) : [],
    iconConfig: isPlainObject(iconConfig) ? pickBy(iconConfig, isPlainObject) : {},
    backgroundImage: textOf(backgroundImage),
    haveLogo: Boolean(haveLogo),
    haveBackIcon: Boolean(haveBackIcon),
    newBackIcon: Boolean(newBackIcon),
  };
}
