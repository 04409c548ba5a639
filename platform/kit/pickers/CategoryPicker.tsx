import { connectStyle } from '../engine/connectStyle';
import type { KitProps, Style } from '../engine/kit';
import { ScrollView } from '../scrolling';
import { Text, Touchable } from '../texts';

interface Category {
  id: string | number;
  name?: string;
}

export interface CategoryPickerProps extends Omit<KitProps, 'children'> {
  categories: readonly Category[];
  selectedCategory?: Partial<Category> | null;
  onCategorySelected: (category: any) => void;
}

function CategoryPickerView({
  categories,
  selectedCategory,
  onCategorySelected,
  style: { content, item, selectedItem, ...row },
  testID,
}: CategoryPickerProps & { style: Style }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={content}
      style={row}
      testID={testID}
    >
      {categories.map((category) => {
        const isChosen = category.id === selectedCategory?.id;
        return (
          <Touchable
            key={category.id}
            accessibilityRole="radio"
            aria-checked={isChosen}
            onPress={() => onCategorySelected(category)}
            style={isChosen ? [item, selectedItem] : item}
          >
            <Text numberOfLines={1}>{category.name}</Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/** Categories side by side, the chosen one marked. */
export const CategoryPicker = connectStyle('trellik.ui.CategoryPicker')(CategoryPickerView);
