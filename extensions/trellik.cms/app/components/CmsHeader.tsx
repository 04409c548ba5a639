/*
 * Draws the search field when asked to and, below it, at most one category picker. It keeps no
 * state: the text and the selected category come in as props, and changes go out through the
 * callbacks.
 */
import { memo } from 'react';
import { CategoryPicker, DropDownMenu, View } from '~/platform/kit';
import type { Category } from '../state/types';
import { SearchInput } from './SearchInput';

interface Props {
  categories?: Category[];
  /** "dropdown" or "horizontalList"; any other picker stands elsewhere. */
  categoryPickerType?: string;
  selectedCategory?: Partial<Category>;
  onCategorySelected: (category: Category) => void;
  searchText?: string;
  onSearchTextChange: (text: string) => void;
  onClearSearchText: () => void;
  shouldRenderSearch?: boolean;
}

/** The search field and the categories above a content list. */
export const CmsHeader = memo(
  ({
    categories = [],
    categoryPickerType = 'dropdown',
    selectedCategory = {},
    onCategorySelected,
    searchText = '',
    onSearchTextChange,
    onClearSearchText,
    shouldRenderSearch = false,
  }: Props) => {
    // A single category leaves nothing to choose, and without a selected id there is no option to
    // show as chosen. Two categories and a selected id of '1' let the type through; one category
    // gives undefined, and neither branch draws. A type such as 'navBarDropdown' passes here but
    // matches neither branch.
    const picker = categories.length > 1 && selectedCategory.id ? categoryPickerType : undefined;
    return (
      <View>
        {shouldRenderSearch ? (
          <SearchInput
            input={searchText}
            onChangeText={onSearchTextChange}
            onClearPress={onClearSearchText}
          />
        ) : null}
        {picker === 'dropdown' ? (
          <DropDownMenu
            styleName="horizontal"
            options={categories}
            titleProperty="name"
            valueProperty="id"
            selectedOption={selectedCategory}
            showSelectedOption
            iconName="down-arrow"
            onOptionSelected={onCategorySelected}
          />
        ) : null}
        {picker === 'horizontalList' ? (
          <CategoryPicker
            categories={categories}
            selectedCategory={selectedCategory}
            onCategorySelected={onCategorySelected}
          />
        ) : null}
      </View>
    );
  },
);
