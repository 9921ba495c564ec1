/*
 * Asks a question answered from a list, then shows the closing screen. One hook keeps the
 * selection and another the submission; useTaskPopUpListing joins them by deriving from the chosen
 * items what is to be submitted. The component draws the result and scrolls the options between a
 * fixed title and footer.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useThemedStyleSheet } from '@/lumo/src/hooks';
import type { ITheme } from '@/lumo/src/theme';
import { type ITaskPopUpListingProps, POP_UP_HEIGHT } from '@/stores/overlays/popUpShapes';

import { FinalSubmission } from './FinalSubmission';
import { ListItem } from './ListItem';
import { PopUpFooter } from './PopUpFooter';
import { PopUpHeader } from './PopUpHeader';
import { useChoice } from './useChoice';
import { useTaskSubmission } from './useTaskSubmission';

/**
 * Height kept free below the list for the footer; if the footer grows, this has to grow with it.
 */
const ROOM_FOR_FOOTER = 120;

function useTaskPopUpListing(popUp: ITaskPopUpListingProps) {
  const { selectedItem, chosen, handleItemClick } = useChoice(popUp.list, popUp.multiSelect);
  // Built anew on each render, so a submission carries the current choice. Items with texts "Dry"
  // and "Oily" give the labels "Dry, Oily".
  const [state, actions] = useTaskSubmission(
    popUp,
    { selectedElements: chosen.map(({ sent }) => sent) },
    { optionLabels: chosen.map(({ text }) => text).join(', ') },
  );
  return [
    { ...state, selectedItem, areItemsSelected: chosen.length > 0 },
    { ...actions, handleItemClick },
  ] as const;
}

/** Asks for one or several of a list. */
export function TaskPopUpListing(popUp: ITaskPopUpListingProps) {
  const { title, subTitle, list, multiSelect, selectedText, cta, finalScreenConfig } = popUp;
  const styles = useThemedStyleSheet(generateStyles);
  const [{ selectedItem, ...state }, { handleItemClick, ...actions }] = useTaskPopUpListing(popUp);
  // An empty list shows nothing at all, not even the title. It comes after the hooks, which must
  // run on every render.
  if (list.length === 0) return null;
  if (state.finalScreenEnabled) return <FinalSubmission height={state.height} {...finalScreenConfig} />;
  return (
    <View style={styles.popUp} onLayout={actions.handleLayoutChange}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} stickyHeaderIndices={[0]} style={styles.list}>
        <PopUpHeader title={title} subTitle={subTitle} />
        {list.map((item, index) => (
          <ListItem key={index} {...{ item, index, multiSelect, selectedItem, handleItemClick }} />
        ))}
      </ScrollView>
      <PopUpFooter
        cta={cta}
        hasAnswer={state.areItemsSelected}
        onSubmit={actions.handleSubmitButtonClick}
        tally={multiSelect ? { label: selectedText, chosen: selectedItem.length, total: list.length } : undefined}
      />
    </View>
  );
}

/**
 * In a window 800 high the list gets at most 800 * POP_UP_HEIGHT - 120; longer lists scroll
 * beneath the header, which is sticky because it is the first child.
 */
const generateStyles = ({ DIMENSION }: ITheme) =>
  StyleSheet.create({
    popUp: { flexShrink: 1, alignSelf: 'stretch' },
    list: { maxHeight: DIMENSION.window.height * POP_UP_HEIGHT - ROOM_FOR_FOOTER },
  });
