/*
 * Shows a slider of ingredient cards, an accordion under it, and one bottom sheet that the cards
 * share. A press on a card stores its ingredient and opens the sheet; closing clears just the open
 * flag. The category from dynamicState colours the cards and the accordion's icons.
 */
import { useState } from 'react';
import { View } from 'react-native';

import Accordion from '@/lumo/src/components/common/Accordion';
import Slider from '@/lumo/src/components/common/Slider';
import { useTheme } from '@/lumo/src/theme';
import { behindShape } from '@/widgets/runtime';

import { accordionTextOf } from './accordionTexts';
import { IngredientCard } from './IngredientCard';
import { IngredientSheet } from './IngredientSheet';
import { type IAccordionEntry, type IIngredient, ingredients } from './shape';

/**
 * Works above the declaration because a function declaration is hoisted; as a const arrow
 * function, Ingredients could not be read yet.
 */
export const IngredientsContainer = behindShape(ingredients, Ingredients);

interface IIngredientsProps {
  cards?: readonly IIngredient[];
  accordion?: readonly IAccordionEntry[];
  dynamicState?: { category?: string };
}

/** What is in a product: the main ingredients as cards, the rest under them. */
export function Ingredients({ cards = [], accordion = [], dynamicState }: IIngredientsProps) {
  const { DLS } = useTheme();
  const category = dynamicState?.category ?? 'hair';
  // The sheet keeps its ingredient while it fades.
  const [chosen, setChosen] = useState<IIngredient>();
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  function onCtaClick(details: IIngredient) {
    // Both updates land in one render, so the sheet does not open with the previous ingredient.
    setChosen(details);
    setIsSheetOpen(true);
  }

  const { BLACK } = DLS.COLOR.NEUTRALS;
  const colors = { textColor: BLACK, titleColor: BLACK, iconColor: DLS.COLOR.CATEGORY(category)[400] };
  // The colours and the text are spread last and win over fields of the same name in the entry.
  const items = accordion.map((entry) => ({ ...entry, ...colors, text: accordionTextOf(entry) }));
  // With no accordion entries the gap is 0, so no blank strip is left under the cards.
  return (
    <View style={{ gap: items.length > 0 ? DLS.SIZE[2] : 0 }}>
      <Slider
        sectionName="Ingredients"
        data={cards.map((details) => ({ category, details, onCtaClick }))}
        Slide={IngredientCard}
      />
      <Accordion items={items} />
      <IngredientSheet {...chosen} visible={isSheetOpen} onClose={() => setIsSheetOpen(false)} />
    </View>
  );
}

const allowedContextProps = ['category'];
Ingredients.context = allowedContextProps;
Ingredients.nameInLog = 'INGREDIENTS';
