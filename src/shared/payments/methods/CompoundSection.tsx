import { useState } from 'react';
import { View } from 'react-native';

import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import OptimizedImage from '@/lumo/src/components/common/OptimizedImage';
import RenderHtml from '@/lumo/src/components/common/RenderHtml';
import Typography from '@/lumo/src/components/common/Typography';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { transitionAnimation } from '@/lumo/src/utils/transitionAnimation';
import type { PaymentSection } from '@/shared/payments/engine';
import { distinctKeys } from '@/utils/distinctKeys';

import { getSelectedState } from './getSelectedState';
import { OpenMark } from './OpenMark';
import type { ICardOffer } from './pageSections';
import { generateStyles } from './sections.styles';
import { SectionTitle } from './SectionTitle';
import { PAYMENT_SECTION_TYPES } from './sectionTypes';
import { SoloSection } from './SoloSection';
import type { ISectionProps } from './types';

export interface ICompoundSectionProps extends ISectionProps {
  data: PaymentSection;
  /** One for each method. */
  cardOffers: readonly ICardOffer[];
  /** The method that the opener wants selected; 0 asks for none. */
  selectedSelectionIndex?: number;
  /** The page's open section; -1 for none. */
  selectedDropdownIndex: number;
}

/** Ways of paying under one header. The page opens and closes the group; the group knows which of them is selected. */
export function CompoundSection({
  data,
  cardOffers,
  isActive,
  index,
  selectedSelectionIndex = 0,
  selectedDropdownIndex,
  ...page
}: ICompoundSectionProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { sectionTitle, display = {}, shouldShowChevron = true, methods = [], isCard = false } = data;
  const savedCardsAvailable = page.cardsState.cards.length > 0;
  const isCardMethodAtIndexZero = methods[0]?.method === PAYMENT_SECTION_TYPES.CARD;

  const first =
    selectedSelectionIndex ||
    getSelectedState({ shouldShowChevron, isCard, savedCardsAvailable, isCardMethodAtIndexZero });
  const keys = distinctKeys(methods.map(({ method }) => ({ id: method })));
  // By its key, so that methods that come and go can't put another one behind the customer's button.
  const [pick, setPick] = useState<{ key?: string; asked: number }>();
  const picked = pick?.asked === selectedSelectionIndex ? keys.findIndex((key) => key === pick.key) : first;
  // A group that always shows its methods offers no second button beside the open section's.
  const selected = [-1, index].includes(selectedDropdownIndex) ? picked : -1;

  function toggleMethod(position: number, animation: () => void) {
    if (shouldShowChevron) animation();
    else page.actions.handleAccordionToggle(selectedDropdownIndex, animation);
    setPick({ key: position === selected ? undefined : keys[position], asked: selectedSelectionIndex });
  }

  if (methods.length === 0 || (isCard && !savedCardsAvailable && methods.length === 1)) return null;
  return (
    <>
      <SectionTitle title={sectionTitle} />
      <View style={styles.card}>
        <CustomPressable
          testID={`section-${data.method}`}
          accessibilityLabel={display.newTitle || display.title || sectionTitle}
          aria-expanded={isActive}
          style={[styles.head, isActive && styles.openGroupHead]}
          onPress={() => page.actions.handleAccordionToggle(index, transitionAnimation)}
        >
          <OptimizedImage
            source={{ uri: display.icon }}
            viewWidth="SMALL"
            resizeMode="contain"
            testID={`${display.title ?? ''} Image`}
            style={styles.icon}
          />
          <View style={styles.texts}>
            {!!display.newTitle && (
              <Typography variant="body-base-bold" testID={display.title}>
                {display.newTitle}
              </Typography>
            )}
            {!!display.subtitle && (
              <Typography variant="tag-regular" style={styles.good}>
                <RenderHtml>{display.subtitle}</RenderHtml>
              </Typography>
            )}
          </View>
          {shouldShowChevron && <OpenMark isOpen={isActive} />}
        </CustomPressable>
        {isActive &&
          methods.map((method, position) => (
            <SoloSection
              key={keys[position]}
              {...page}
              data={method}
              cardOffer={cardOffers[position]!}
              index={position}
              isActive={position === selected}
              group={{ section: data.method, isCard, isCardMethodAtIndexZero, hasOnlyOneMethod: methods.length === 1 }}
              shouldShowBorder={position < methods.length - 1}
              actions={{ ...page.actions, handleAccordionToggle: toggleMethod }}
            />
          ))}
      </View>
    </>
  );
}
