/*
 * Shows the kit's pickers as controlled components: the page holds each value in state, hands it
 * down and takes the next one through a callback. Examples of the same kind share one state, so a
 * choice in one drop-down menu or radio group shows in its siblings too. The date picker also
 * needs an open flag, which a button sets and both of its callbacks clear.
 */
import { useState } from 'react';
import {
  Button,
  CategoryPicker,
  DateTimePickerModal,
  DropDownMenu,
  RadioButtons,
  SearchField,
  Text,
} from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The menu works with whole options, so the state holds one of these objects and not just its
 * value.
 */
const shops = [
  { title: 'All shops', value: 0 },
  { title: 'Vienna', value: 1 },
  { title: 'Graz', value: 2 },
  { title: 'Salzburg and its surroundings', value: 3 },
];
/**
 * The position in the list becomes the id: Coffee is 0 and Gifts is 4, so a change of order
 * changes the ids.
 */
const categories = ['Coffee', 'Cakes', 'Breakfast', 'To take home', 'Gifts'].map((name, id) => ({
  id,
  name,
}));
/**
 * Unlike the shops, a gender is kept as its bare value: the state holds 'other' while the label
 * reads Diverse.
 */
const genders = [
  { label: 'Female', value: 'female' },
  { label: 'Male', value: 'male' },
  { label: 'Diverse', value: 'other' },
];

export const PickersPage = () => {
  const [shop, setShop] = useState(shops[1]);
  const [category, setCategory] = useState(categories[0]);
  const [gender, setGender] = useState('female');
  const [search, setSearch] = useState('Strudel');
  // Months count from 0, so this is 5 March 2001, which the button shows in the Austrian format,
  // day first.
  const [date, setDate] = useState(new Date(2001, 2, 5));
  const [isDateOpen, setIsDateOpen] = useState(false);
  // Spread into the three menus, so that they differ only in their style.
  const menu = { options: shops, selectedOption: shop, onOptionSelected: setShop };
  return (
    <Page title="Pickers" about="One of several things, a date, a search.">
      <Example name="DropDownMenu" says="Shows the choice and opens the list of options.">
        <DropDownMenu {...menu} testID="menu" />
      </Example>
      <Example name="horizontal" says="A band over the full width, under the header.">
        <DropDownMenu {...menu} styleName="horizontal" />
      </Example>
      <Example
        name="horizontal clear left"
        says="In a form: no background of its own, at the start."
      >
        <DropDownMenu {...menu} styleName="horizontal clear left" />
      </Example>
      <Example name="RadioButtons" says="All options in sight, one below the other or in lines.">
        <RadioButtons options={genders} selectedValue={gender} onSelect={setGender} />
        <RadioButtons horizontal options={genders} selectedValue={gender} onSelect={setGender} />
      </Example>
      <Example name="SearchField" says="With a button to clear it while there is text.">
        <SearchField value={search} onChangeText={setSearch} onClear={() => setSearch('')} />
      </Example>
      <Example name="CategoryPicker" says="Scrolls sideways; the chosen one is marked.">
        <CategoryPicker
          categories={categories}
          selectedCategory={category}
          onCategorySelected={setCategory}
        />
      </Example>
      <Example name="DateTimePickerModal" says="The phone's own picker.">
        <Button styleName="secondary" onPress={() => setIsDateOpen(true)} testID="date">
          <Text>{date.toLocaleDateString('de-AT')}</Text>
        </Button>
        <DateTimePickerModal
          open={isDateOpen}
          date={date}
          confirmText="Confirm"
          cancelText="Cancel"
          onCancel={() => setIsDateOpen(false)}
          onConfirm={(next) => {
            // The picker doesn't change the date by itself: it is kept here, and the flag is
            // cleared so that the modal closes. Cancelling only clears the flag.
            setDate(next);
            setIsDateOpen(false);
          }}
        />
      </Example>
    </Page>
  );
};
