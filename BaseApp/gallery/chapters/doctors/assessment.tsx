/*
 * Shows assessment checkboxes as gallery samples. One local component runs the generic list in
 * either single or multiple mode and keeps the chosen options in state, with the item renderer
 * plugged in from outside. The tick boxes are shown separately with fixed props.
 */
import { useState } from 'react';

import { iconUrl } from '@/config/origins';
import CheckBoxList from '@/lumo/src/components/common/CheckBoxList';
import { CheckBoxWithTick } from '@/lumo/src/components/common/CheckBoxWithTick';
import { type IMAOption, MACheckBoxItem } from '@/shared/assessment/MACheckBoxItem';

import { Row } from '../../Row';
import type { IChapter } from '../../types';

/**
 * Each option carries a different mix of optional fields, so subtext, HTML text, an image and
 * redirecting are all present in one list. The ids must stay distinct.
 */
const OPTIONS: IMAOption[] = [
  { id: 1, text: 'Hair fall', subText: 'More than 100 strands a day', isSelected: true },
  {
    id: 2,
    text: 'A prescription',
    htmlText: 'A <b>prescription</b>',
    image: iconUrl('prescription'),
    category: 'hair',
  },
  { id: 3, text: 'Something else', autoRedirect: true },
];

/**
 * The input type also decides multipleSelect, so the look and the selection rule cannot drift
 * apart: 'checkbox' allows several values, 'radio' does not.
 */
function Options({ inputType }: { inputType: 'radio' | 'checkbox' }) {
  // Starts empty even though the first option has isSelected set; the list's values prop and that
  // field are separate inputs.
  const [values, setValues] = useState<readonly IMAOption[]>([]);
  return (
    <CheckBoxList<IMAOption>
      data={OPTIONS}
      values={values}
      onValueChange={setValues}
      inputType={inputType}
      multipleSelect={inputType === 'checkbox'}
      CheckBoxItemRender={MACheckBoxItem}
    />
  );
}

const Ticks = () => (
  <Row>
    <CheckBoxWithTick />
    <CheckBoxWithTick isChecked />
    <CheckBoxWithTick isChecked size={18} tickSize={12} />
  </Row>
);

export const assessment: IChapter = {
  title: 'Assessment',
  samples: [
    { title: 'MACheckBoxItem, one choice', Component: () => <Options inputType="radio" /> },
    { title: 'MACheckBoxItem, several choices', Component: () => <Options inputType="checkbox" /> },
    { title: 'CheckBoxWithTick', Component: Ticks },
  ],
};
