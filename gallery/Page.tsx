import type { ReactNode } from 'react';
import { Caption, Heading, Screen, ScrollView, Text, View } from '~/platform/kit';

interface PageProps {
  title: string;
  /** What the component is for, in a sentence. */
  about: string;
  children: ReactNode;
}

/** One component's page: examples below one another. */
export const Page = ({ title, about, children }: PageProps) => (
  <Screen>
    <ScrollView>
      <View styleName="content">
        <Heading>{title}</Heading>
        <Text styleName="sm-gutter-top">{about}</Text>
      </View>
      {children}
    </ScrollView>
  </Screen>
);

interface ExampleProps {
  /** The variants or props shown. */
  name: string;
  /** What they are for, in a sentence. */
  says: string;
  children: ReactNode;
}

/** One variant: its name, a sentence, and the thing itself. */
export const Example = ({ name, says, children }: ExampleProps) => (
  <View styleName="md-gutter-horizontal lg-gutter-bottom">
    <Caption styleName="bold">{name}</Caption>
    <Caption styleName="sm-gutter-bottom">{says}</Caption>
    {children}
  </View>
);
