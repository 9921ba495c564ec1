import { useRef, useState } from 'react';
import { View } from 'react-native';

import { CompoundSection } from './CompoundSection';
import type { IPageSection } from './pageSections';
import { SectionTitle } from './SectionTitle';
import { PAYMENT_SECTION_TYPES } from './sectionTypes';
import { SoloSection } from './SoloSection';
import type { IListProps } from './types';

interface ISectionListProps extends IListProps {
  sections: readonly IPageSection[];
  selectedSelectionIndex?: number;
  /** Told where in the list a section stands that the customer has opened. */
  onOpened?: (y: number) => void;
}

/** A group without a chevron doesn't look as if it opened, so its methods always show. */
const isAlwaysOpen = ({ data }: IPageSection) =>
  data.sectionType === PAYMENT_SECTION_TYPES.COMPOUND && data.shouldShowChevron === false;

/** Sections of which one is open at a time: the first, until the customer chooses. */
export function SectionList({ sections, selectedSelectionIndex, onOpened, ...page }: ISectionListProps) {
  const [chosenKey, setChosenKey] = useState<string | null>();
  const openKey = chosenKey === undefined ? sections[0]?.key : chosenKey;
  const selectedDropdownIndex = sections.findIndex(({ key }) => key === openKey);
  // Its place is known only when the one that was open has closed.
  const opening = useRef<string | null>(null);

  function handleAccordionToggle(index: number, animation: () => void) {
    const key = sections[index]?.key ?? null;
    opening.current = key === openKey ? null : key;
    animation();
    setChosenKey(opening.current);
  }

  function onPlaced(key: string, y: number) {
    if (opening.current !== key) return;
    opening.current = null;
    onOpened?.(y);
  }

  return sections.map((entry, index) => {
    const { key, data, cardOffers } = entry;
    const actions = { ...page.actions, handleAccordionToggle };
    const section = { ...page, data, index, actions, isActive: key === openKey || isAlwaysOpen(entry) };
    return (
      <View key={key} onLayout={({ nativeEvent }) => onPlaced(key, nativeEvent.layout.y)}>
        {data.sectionType === PAYMENT_SECTION_TYPES.COMPOUND ? (
          <CompoundSection
            {...section}
            cardOffers={cardOffers}
            selectedDropdownIndex={selectedDropdownIndex}
            selectedSelectionIndex={selectedSelectionIndex}
          />
        ) : (
          <>
            <SectionTitle title={data.sectionTitle} />
            <SoloSection {...section} cardOffer={cardOffers[0]!} />
          </>
        )}
      </View>
    );
  });
}
