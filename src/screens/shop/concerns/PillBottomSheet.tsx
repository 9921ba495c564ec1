/*
 * Draws a horizontal row of concern pills and the sheets those pills open. The choice in force
 * arrives as ids in props and is resolved again on each render by `selectionOf`; local state holds
 * no more than the open sheet and whether the row is being dragged. Presses and applied sheets go
 * through `createApplyHandlers`, whose callback closes the sheet and passes the result to
 * `onApply`. The pills follow once the parent sends the new ids back.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import CloseIcon from '@/lumo/src/components/common/CloseIcon';
import CustomPressable from '@/lumo/src/components/common/CustomPressable';
import { useThemedStyleSheet } from '@/lumo/src/hooks';
import { type ITheme, useTheme } from '@/lumo/src/theme';

import { MultiSelectBottomSheet } from './MultiSelectBottomSheet';
import { PillDropDown } from './PillDropDown';
import { RadioButtonBottomSheet } from './RadioButtonBottomSheet';
import { createApplyHandlers, type IApplied, type ISelection, selectionOf } from './selection';
import type { IConcernSelector } from './shape';

interface IPillBottomSheetProps {
  data: IConcernSelector;
  /**
   * An id from `data.filters`. One that isn't found there counts as no concern, and the row then
   * offers them all.
   */
  initialConcern?: string;
  initialSubCategories?: readonly string[];
  initialSecondSubCategories?: readonly string[];
  /**
   * Gets the whole selection each time, not just the level that changed.
   */
  actions: { onApply: (applied: IApplied) => void };
}

/** The levels of sub-concerns that can be chosen from now. */
function levelsOf(data: IConcernSelector, { concern, first, second }: ISelection) {
  if (!concern) return [];
  const levels = [
    {
      name: 'first',
      title: concern.subconcernLabel ?? data.subconcern?.title,
      options: concern.subconcern,
      selected: first,
      isSingleSelect: concern.isSubconcernSingleSelect,
      hasPictures: concern.showSubconcernImageUI,
    },
    {
      name: 'second',
      title: concern.subconcernTwoLabel ?? data.subconcernTwo?.title,
      options: first.length > 0 ? concern.subconcernTwo : [],
      selected: second,
      isSingleSelect: concern.isSubconcernTwoSingleSelect,
      hasPictures: concern.showSubconcernTwoImageUI,
    },
  ] as const;
  // A level without options gets neither pill nor sheet. For example, with options on both levels
  // and nothing chosen on the first, `second` has an empty list and only `first` is left; one
  // choice on the first brings `second` back.
  return levels.filter(({ options }) => options.length > 0);
}

/**
 * Reads the theme once and returns a plain function, which can then be called for each pill inside
 * a loop, where a hook could not be.
 */
function usePillLook(themeConfig: IConcernSelector['themeConfig']) {
  const { NEUTRALS, PRIMARY } = useTheme().DLS.COLOR;
  const {
    selectedBgColor = PRIMARY[500],
    selectedTextColor = NEUTRALS.WHITE,
    unselectedBgColor = NEUTRALS.WHITE,
    unselectedTextColor = PRIMARY[500],
  } = themeConfig ?? {};
  return (isOn: boolean) => {
    const ink = isOn ? selectedTextColor : unselectedTextColor;
    // The border takes the selected ground colour in both states, which outlines an unselected
    // pill in the colour it would be filled with.
    return {
      color: isOn ? selectedBgColor : unselectedBgColor,
      pillStyles: { borderColor: selectedBgColor },
      textStyles: { color: ink },
      chevronColor: ink,
    };
  };
}

/** Brings a pill up to the height that a finger needs. */
const HIT_SLOP = { top: 6, bottom: 6 };

/** The row of pills, and the sheets that they open. */
export function PillBottomSheet({
  data,
  initialConcern,
  initialSubCategories = [],
  initialSecondSubCategories = [],
  actions,
}: IPillBottomSheetProps) {
  const styles = useThemedStyleSheet(generateStyles);
  const { COLOR, SIZE } = useTheme().DLS;
  const lookOf = usePillLook(data.themeConfig);
  // One value for all the sheets, so that opening one hides another. Undefined means that none is
  // open.
  const [openSheet, setOpenSheet] = useState<'concern' | 'first' | 'second'>();
  const close = () => setOpenSheet(undefined);
  const [isDragged, setIsDragged] = useState(false);

  const { filters, defaultConcernTab } = data;
  // Despite their names the initial values are read on every render, so new props change the row
  // at once.
  const selection = selectionOf(filters, initialConcern, initialSubCategories, initialSecondSubCategories);
  const { concern } = selection;
  const levels = levelsOf(data, selection);
  const handlers = createApplyHandlers(filters, selection, (applied) => {
    close();
    actions.onApply(applied);
  });
  const { handleConcernApplyPress } = handlers;
  // Keyed by level name, so that the loop over `levels` finds the handler that belongs to its
  // sheet.
  const applyLevel = { first: handlers.handleSubconcernApplyPress, second: handlers.handleSubconcernTwoApplyPress };
  // Drops the press event, which would otherwise arrive as the concern's id. Without an id the
  // result has no concern and two empty lists.
  const clear = () => handleConcernApplyPress();

  const allConcerns = [...defaultConcernTab, ...filters].map(({ id, concern: label }) => {
    const isOn = label === (defaultConcernTab[0]?.concern ?? '');
    return (
      <CustomPressable key={id} aria-selected={isOn} hitSlop={HIT_SLOP} onPress={() => handleConcernApplyPress(id)}>
        <PillDropDown text={label} {...lookOf(isOn)} />
      </CustomPressable>
    );
  });

  // Stays undefined without a concern, which is what lets `??` below fall back to the full row.
  const chosenConcern = concern && (
    <>
      {!!concern.concern && (
        // A screen reader's press comes without a touch.
        <CustomPressable accessibilityLabel="Clear concern" hitSlop={SIZE[0.5]} onPressIn={clear} onPress={clear}>
          <CloseIcon size={SIZE[4.5]} strokeColor={COLOR.PRIMARY[500]} circleStrokeColor={COLOR.PRIMARY[500]} />
        </CustomPressable>
      )}
      <CustomPressable
        aria-expanded={openSheet === 'concern'}
        hitSlop={HIT_SLOP}
        onPress={() => setOpenSheet('concern')}
      >
        <PillDropDown text={concern.concern} {...lookOf(true)} />
      </CustomPressable>
      {levels.map(({ name, title = '', selected }) => (
        <CustomPressable
          key={name}
          accessibilityLabel={selected.length > 0 ? `${title}, ${selected.length}` : title}
          aria-expanded={openSheet === name}
          hitSlop={HIT_SLOP}
          onPress={() => setOpenSheet(name)}
        >
          <PillDropDown
            text={title}
            subconcernCount={selected.length}
            showChevron
            isSelected={openSheet === name}
            {...lookOf(selected.length > 0)}
          />
        </CustomPressable>
      ))}
    </>
  );

  // The concern sheet stays mounted while hidden; a level's sheet exists only as long as its level
  // is on offer.
  return (
    <>
      {/* With the key a new row begins at its start, wherever the old one was scrolled to. */}
      <ScrollView
        key={concern?.id}
        horizontal
        showsHorizontalScrollIndicator={false}
        onScrollBeginDrag={() => setIsDragged(true)}
        onScrollEndDrag={() => setIsDragged(false)}
        contentContainerStyle={[styles.row, isDragged ? styles.dragged : styles.resting]}
      >
        {chosenConcern ?? allConcerns}
      </ScrollView>
      <RadioButtonBottomSheet
        visible={openSheet === 'concern'}
        bottomSheetTitle={data.concern?.title}
        buttons={data.buttons}
        filters={filters}
        selectedConcern={concern}
        handleOnCloseButtonPress={close}
        handleOnApplyPress={handleConcernApplyPress}
      />
      {levels.map((level) => (
        <MultiSelectBottomSheet
          key={level.name}
          visible={openSheet === level.name}
          bottomSheetTitle={level.title}
          data={level.options}
          selectedSubconcern={level.selected}
          isSubconcernSingleSelect={level.isSingleSelect}
          showSubconcernImageUI={level.hasPictures}
          handleOnCloseButtonPress={close}
          handleOnApplyPress={applyLevel[level.name]}
        />
      ))}
    </>
  );
}

const generateStyles = ({ DLS: { SIZE } }: ITheme) =>
  StyleSheet.create({
    row: { height: SIZE[7.5], alignItems: 'center', gap: SIZE[1] },
    resting: { paddingLeft: SIZE[2] },
    dragged: { paddingRight: SIZE[2] },
  });
