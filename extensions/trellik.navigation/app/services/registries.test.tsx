/*
 * Checks the order and timing rules of the decorator and modal screen registries. Both are shared
 * objects that outlive a single test, so what one test registers is still there for the next, and
 * the steps within a test depend on their order.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from '~/platform/kit';
import type { ScreenComponent } from '../types';
import { Decorators } from './Decorators';
import { ModalScreens, openInModal } from './ModalScreens';

/**
 * Draws its text before the screen it wraps, so the order of the texts on the page shows the
 * nesting from the outside in.
 */
const addAbove = (text: string) => (Screen: ScreenComponent) =>
  function ScreenWithText() {
    return (
      <>
        <Text>{text}</Text>
        <Screen />
      </>
    );
  };

test('the last decorator stands outside, and each layer shows the marks of the screen', () => {
  const News = Object.assign(() => <Text>news</Text>, { loginRequired: false });
  // Decorating needs the global decorator, so before that is created it has to fail with a message
  // that names the missing call.
  expect(() => Decorators.decorateScreens({ News })).toThrow(/createGlobalDecorator/);

  const marks: unknown[] = [];
  Decorators.registerDecorator(addAbove('inner'));
  Decorators.registerDecorator((Layer) => {
    marks.push((Layer as typeof News).loginRequired);
    return addAbove('outer')(Layer);
  });
  // This closes the list: the decorator registered after it must leave no text in the result.
  Decorators.createGlobalDecorator();
  Decorators.registerDecorator(addAbove('too late'));

  const Decorated = Decorators.decorateScreens({ News }).News;
  render(<Decorated />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual([
    'outer',
    'inner',
    'news',
  ]);
  // The first value is what the outer decorator saw on the layer below it, the second is on the
  // finished component; neither wrapper sets the mark itself.
  expect([...marks, (Decorated as typeof News).loginRequired]).toEqual([false, false]);
});

test('the first registration of a modal screen wins, and others do not open', () => {
  // A bare string counts as a name, so the second "a" is a duplicate and its `options` must not
  // show up in the list.
  ModalScreens.registerModalScreens(['a', { name: 'a', options: {} }, { name: 'b' }]);
  expect(ModalScreens.getModalScreens()).toEqual([{ name: 'a' }, { name: 'b' }]);
  expect(() => ModalScreens.registerModalScreens([{ options: {} } as never])).toThrow(
    'Attempted to register invalid modal screen with configuration: {"options":{}}',
  );
  // The mock keeps the expected warning out of the test output; "c" was never registered.
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  openInModal('c');
  expect(warn).toHaveBeenCalled();
});
