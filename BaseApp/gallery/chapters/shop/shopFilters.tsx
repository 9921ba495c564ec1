import { useState } from 'react';

import { toast } from '@/core/toast';
import { ErrorScreen, TRY_AGAIN } from '@/screens/shop/ErrorScreen';
import { AsideBar } from '@/screens/shop/filters/AsideBar';
import Pills, { PillBottomSheet } from '@/screens/shop/filters/Pills';
import { ToggleTabs } from '@/screens/shop/filters/ToggleTabs';

import { productImage } from '../../productImage';
import type { IChapter } from '../../types';

const SHELVES = [
  { label: 'Serums', icon: productImage('nutrition/hair-growth-serum') },
  { label: 'Gummies and tablets', icon: productImage('nutrition/sleep-gummies') },
  { label: 'No picture' },
];
const CONCERNS = ['Hair fall', 'Dandruff', 'Dry skin'].map((label) => ({ label, value: label }));
const SIZES = [
  { id: 'two', title: 'Kit of 2', subtitle: 'Save 10%' },
  { id: 'three', title: 'Kit of 3', subtitle: 'Save 15%' },
];

function Shelves() {
  const [selectedItem, select] = useState('Serums');
  return (
    <AsideBar
      state={{ list: SHELVES, compareKey: 'label', selectedItem }}
      actions={{ onClick: ({ label }) => select(label) }}
    />
  );
}

function Filters() {
  const [isVisible, setIsVisible] = useState(false);
  const [selectedOptions, onApply] = useState<readonly (typeof CONCERNS)[number][]>([]);
  const [hasTag, setHasTag] = useState(true);
  const options = [
    { label: 'Concern', showChevron: true, count: selectedOptions.length, isSelected: selectedOptions.length > 0 },
    { label: 'Bestsellers', isSelected: hasTag },
  ];
  return (
    <>
      <Pills
        state={{ options }}
        actions={{
          onClick: ({ showChevron }) => (showChevron ? setIsVisible(true) : setHasTag(true)),
          onClickChevron: () => setIsVisible(true),
          onCancel: () => setHasTag(false),
        }}
      />
      <PillBottomSheet
        state={{ isVisible, title: 'Concern', options: CONCERNS, selectedOptions, isMultiple: true }}
        actions={{ onApply, onClose: setIsVisible }}
      />
    </>
  );
}

function Sizes() {
  const [place, onMilestoneTabClick] = useState(0);
  return (
    <ToggleTabs state={{ milestoneTabs: SIZES, selectedTabId: SIZES[place]?.id }} actions={{ onMilestoneTabClick }} />
  );
}

const Failure = () => <ErrorScreen buttonText={TRY_AGAIN} handleOnCtaClick={() => toast('success', 'Tried again')} />;

export const shopFilters: IChapter = {
  title: 'Filters of the shop',
  samples: [
    { title: 'AsideBar', Component: Shelves },
    { title: 'Pills with PillBottomSheet', Component: Filters },
    { title: 'ToggleTabs', Component: Sizes },
    { title: 'ErrorScreen', Component: Failure },
  ],
};
