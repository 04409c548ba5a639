/*
 * Shows FullScreenModalWrapper in three variants, each behind a button of its own. Opener holds
 * the state and the sample content, so the page only lists the props in which the variants differ.
 */
import { type ComponentProps, useState } from 'react';
import { FullScreenModalWrapper } from '~/extensions/marivo.pelnova/app/components/FullScreenModalWrapper';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { Text, View } from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * Partial, because Opener itself supplies the visibility, the closing and the content, and an
 * example names only the rest.
 */
type Props = Partial<ComponentProps<typeof FullScreenModalWrapper>>;

/**
 * The props after the spread win, so a variant can't replace the visibility or the closing.
 * closeModal has to set the flag back, or the wrapper would still be told to show. Each Opener has
 * its own flag, so opening one leaves the others closed.
 */
function Opener(props: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PelnaButton onPress={() => setIsOpen(true)}>
        <Text>Open</Text>
      </PelnaButton>
      <FullScreenModalWrapper
        {...props}
        isModalVisible={isOpen}
        closeModal={() => setIsOpen(false)}
      >
        <View styleName="content">
          <Text>A page of its own, under a bar of its own.</Text>
        </View>
      </FullScreenModalWrapper>
    </>
  );
}

export const FullScreenModalWrapperPage = () => (
  <Page title="FullScreenModalWrapper" about="A layer over the whole screen, with its own bar.">
    <Example name="navBarTitle" says="Slides up; the cross and the back button close it.">
      <Opener navBarTitle="Your shop" />
    </Example>
    <Example name="shouldShowShadow, rightComponent" says="A shadow under the bar, an item in it.">
      <Opener
        navBarTitle="Your shop"
        shouldShowShadow
        rightComponent={
          <View styleName="md-gutter-right">
            <PelnaIcon defaultIcon="search" />
          </View>
        }
      />
    </Example>
    <Example name="shouldShowNavBar={false}, animationIn" says="The content alone, faded in.">
      <Opener shouldShowNavBar={false} animationIn="fadeIn" animationOut="fadeOut" />
    </Example>
  </Page>
);
