/*
 * Holds whether a menu is open and turns a list of entries into its rows. `visible` lives here
 * alone: the anchored menu gets it along with callbacks that set it, and a press on a row closes
 * the menu too.
 */
import { Fragment, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { AnchoredMaterialMenu } from './AnchoredMaterialMenu';
import { MenuDivider, MenuItem } from './PopupMenu';

export interface ICustomMaterialMenuProps {
  /** What opens the menu: a text or, with `isIcon`, a picture. */
  menu?: {
    isIcon?: boolean;
    iconUrl?: string;
    menuText?: string;
    textStyle?: StyleProp<TextStyle>;
  };
  /**
   * Each `id` serves as a React key, so it has to be unique in the list.
   */
  menuItems?: readonly { id: string; label: string; action: () => void }[];
}

export function CustomMaterialMenu({ menu, menuItems = [] }: ICustomMaterialMenuProps) {
  const [visible, setVisible] = useState(false);
  const hideMenu = () => setVisible(false);
  return (
    <AnchoredMaterialMenu {...menu} visible={visible} showMenu={() => setVisible(true)} hideMenu={hideMenu}>
      {menuItems.map(({ id, label, action }, index) => (
        <Fragment key={id}>
          {index > 0 && <MenuDivider />}
          <MenuItem
            label={label}
            onPress={() => {
              // The action runs first; if it throws, the menu stays open.
              action();
              hideMenu();
            }}
          />
        </Fragment>
      ))}
    </AnchoredMaterialMenu>
  );
}
