import { ScrollView } from 'react-native';

import { useTheme } from '../../../theme';
import { recordsOf } from '../../../utils/serverData';
import { AccordionItem, type IAccordionItem } from './AccordionItem';
import { useOpenItems } from './useOpenItems';

export interface IAccordionProps {
  items?: readonly IAccordionItem[];
  multipleOpen?: boolean;
  /** Index of the item that is open at first. The number 0 opens none; the first item is "0". */
  defaultOpen?: number | string;
  activeBackgroundColor?: string;
  inactiveBackgroundColor?: string;
  /** On the page "product" lines divide the items, and a longer list leaves open what was open. */
  pageType?: string;
  /** Shows the `contents` of an item in place of its `text`. */
  hasReportPageProp?: boolean;
}

export function Accordion({
  items,
  multipleOpen = false,
  defaultOpen,
  activeBackgroundColor,
  inactiveBackgroundColor,
  pageType = '',
  hasReportPageProp = false,
}: IAccordionProps) {
  const [open, toggle] = useOpenItems({ items, multipleOpen, defaultOpen, keepsOpen: pageType === 'product' });
  const { SIZE } = useTheme().DLS;
  const shown = recordsOf(items);
  const hasDividers = String(pageType).toLowerCase() === 'product';
  return (
    <ScrollView style={{ width: '100%' }} contentContainerStyle={{ paddingHorizontal: SIZE[2] }}>
      {shown.map((item, index) => {
        const isOpen = open.includes(index);
        return (
          <AccordionItem
            key={index}
            {...item}
            index={index}
            isOpen={isOpen}
            toggleAccordion={toggle}
            backgroundColor={isOpen ? activeBackgroundColor : inactiveBackgroundColor}
            borderBottom={hasDividers}
            lastItem={shown.length - 1}
            hasReportPageProp={hasReportPageProp}
          />
        );
      })}
    </ScrollView>
  );
}
