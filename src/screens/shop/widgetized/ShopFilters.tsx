import { xor } from 'es-toolkit';
import { useState } from 'react';

import Pills, { PillBottomSheet } from '../filters/Pills';
import { type IAppliedFilters, type IFilterChange, optionsInForce, pillOptionsOf } from './narrowing';
import type { IFilterOption, IShopFilter } from './shape';

interface IShopFiltersProps {
  filters: readonly IShopFilter[];
  selectedFilters: IAppliedFilters;
  /** Of all the shop's tags: each takes the place of the others. */
  tagKeys: readonly string[];
  onFilterApply: (filterName: string, values: IAppliedFilters, change?: IFilterChange) => void;
}

const valuesOf = (options: readonly IFilterOption[]) => options.map(({ value }) => value);

/** A category's pills with their sheet. A pill is selected for as long as its filter narrows the products. */
export function ShopFilters({ filters, selectedFilters, tagKeys, onFilterApply }: IShopFiltersProps) {
  // The key stays while the sheet slides away.
  const [sheet, setSheet] = useState({ key: '', isVisible: false });
  const pills = pillOptionsOf(filters, selectedFilters);
  const openFilter = pills.find(({ key }) => key === sheet.key);
  const openSheet = ({ key }: IShopFilter) => setSheet({ key, isVisible: true });

  function apply(filter: IShopFilter, options: readonly IFilterOption[]) {
    const values = valuesOf(options);
    if (xor(values, valuesOf(optionsInForce(filter, selectedFilters))).length === 0) return;
    const removeTagKeys = filter.type === 'tag' ? tagKeys : [];
    onFilterApply(filter.key, values.length > 0 ? { [filter.key]: values } : {}, { removeTagKeys });
  }

  return (
    <>
      <Pills
        state={{ options: pills }}
        actions={{
          onClick: (filter) => (filter.type === 'tag' ? apply(filter, filter.options) : openSheet(filter)),
          onCancel: (filter) => apply(filter, []),
          onClickChevron: openSheet,
        }}
      />
      {openFilter && (
        <PillBottomSheet
          state={{ ...openFilter, title: openFilter.label, isVisible: sheet.isVisible }}
          actions={{
            onApply: (chosen) => apply(openFilter, chosen),
            onClose: () => setSheet({ ...sheet, isVisible: false }),
          }}
        />
      )}
    </>
  );
}
