/*
 * Draws categories as a sideways scrolling row of radio buttons. The choice belongs to the parent:
 * a press hands over the whole category object, and the mark moves when `selectedCategory` comes
 * back changed.
 */
import { drawInside, type KitProps, useResolvedStyle } from '../engine/kit';
import { ScrollView } from '../scrolling';
import { Text, Touchable } from '../texts';

interface Category {
  id: string | number;
  name?: string;
}

export interface CategoryPickerProps<Own extends Category> extends Omit<KitProps, 'children'> {
  categories: readonly Own[];
  selectedCategory?: Partial<Category> | null;
  onCategorySelected: (category: Own) => void;
}

const connection = { styleName: 'trellik.ui.CategoryPicker' };

/** Categories side by side, the chosen one marked. */
export function CategoryPicker<Own extends Category>({
  categories,
  selectedCategory,
  onCategorySelected,
  style,
  styleName,
  testID,
}: CategoryPickerProps<Own>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  // The parts for the content and the items are taken out, so that what remains styles the scroll
  // view itself.
  const { content, item, selectedItem, ...row } = resolved.style;
  return drawInside(
    resolved,
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={content}
      style={row}
      testID={testID}
    >
      {categories.map((category) => {
        // Only the ids are compared, so another object with the same id is marked too. The
        // comparison is strict: 1 and '1' differ. Without a selection no item is marked.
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
    </ScrollView>,
  );
}
