/*
 * Shows text fields, a labelled group, switches and check boxes in their various states. One text
 * state feeds the e-mail field, and one flag ties the movable switches and both check boxes
 * together, so a press on one of them changes the others as well.
 */
import { useState } from 'react';
import { Caption, CheckBox, FormGroup, Switch, Text, TextInput, View } from '~/platform/kit';
import { Example, Page } from '../Page';

const line = { borderBottomWidth: 1, borderColor: '#c9b8a3' };
/**
 * The spread comes first, so withBorder replaces just the colour and keeps the width of 1. With
 * equal widths the field doesn't change its height when the focus comes or goes.
 */
const material = { withoutBorder: line, withBorder: { ...line, borderColor: '#9a4518' } };

/**
 * The fields with a fixed value have no onChangeText, so typing doesn't change them. The first
 * name takes the focus on opening, which shows both border looks at once.
 */
export const InputsPage = () => {
  const [text, setText] = useState('');
  // The second switch shows the opposite of this flag, so its handler has to negate once more:
  // switched to true, it sets the flag to false, and the first switch goes off.
  const [isOn, setIsOn] = useState(true);
  return (
    <Page title="Inputs" about="What members fill in and switch.">
      <Example name="TextInput" says="Empty and filled.">
        <TextInput placeholder="E-mail" value={text} onChangeText={setText} />
        <TextInput value="anna@tesmar.example" styleName="sm-gutter-top" />
      </Example>
      <Example
        name="withBorder, withoutBorder"
        says="Parts of its style: the look with and without the focus."
      >
        <TextInput placeholder="First name" style={material} autoFocus />
        <TextInput placeholder="Last name" style={material} />
      </Example>
      <Example name="FormGroup" says="A label and its input.">
        <FormGroup>
          <Caption>Postcode</Caption>
          <TextInput value="1010" />
        </FormGroup>
      </Example>
      <Example name="Switch" says="On, off, and out of use.">
        <View styleName="horizontal">
          <Switch value={isOn} onValueChange={setIsOn} />
          <Switch
            value={!isOn}
            onValueChange={(next) => setIsOn(!next)}
            styleName="md-gutter-left"
          />
          <Switch value disabled styleName="md-gutter-left" />
        </View>
      </Example>
      <Example name="CheckBox" says="With a text before it, and with pictures of its own.">
        <CheckBox checked={isOn} onPress={() => setIsOn(!isOn)} leftText="Send me the newsletter" />
        <CheckBox
          checked={isOn}
          onPress={() => setIsOn(!isOn)}
          checkedImage={<Text>yes</Text>}
          unCheckedImage={<Text>no</Text>}
        />
      </Example>
    </Page>
  );
};
