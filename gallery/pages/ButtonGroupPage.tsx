/*
 * Shows ButtonGroup plain, vertical with a larger gap, and with a shadow, with the same two
 * buttons in each.
 */
import { ButtonGroup } from '~/extensions/marivo.core-ui/app/components/ButtonGroup';
import { Button, Text } from '~/platform/kit';
import { Example, Page } from '../Page';

const press = () => undefined;
/**
 * Made once and used by all three groups, so any difference on the page comes from the group's own
 * props. The buttons are an array, so each needs a key, and the labels serve because they differ.
 */
const buttons = ['Later', 'Redeem'].map((label) => (
  <Button key={label} onPress={press}>
    <Text>{label}</Text>
  </Button>
));

export const ButtonGroupPage = () => (
  <Page title="ButtonGroup" about="Buttons with even gaps.">
    <Example name="plain" says="At the end of the line.">
      <ButtonGroup>{buttons}</ButtonGroup>
    </Example>
    <Example name="vertical, gutter lg" says="Below one another, further apart.">
      <ButtonGroup styleName="vertical" gutter="lg">
        {buttons}
      </ButtonGroup>
    </Example>
    <Example name="shadow" says="Lifted above the page, as at the bottom of a screen.">
      <ButtonGroup shadow styleName="horizontal h-center v-center md-gutter">
        {buttons}
      </ButtonGroup>
    </Example>
  </Page>
);
