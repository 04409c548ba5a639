import { fireEvent, render, screen } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { Image } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { PelnaHtml, type PelnaHtmlProps } from './PelnaHtml';

const draw = (props: PelnaHtmlProps) => (
  <StrictMode>
    <Provider store={createStore(() => ({}))}>
      <PelnaHtml {...props} />
    </Provider>
  </StrictMode>
);

beforeEach(() => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_uri: string, onSize: any) => onSize(40, 30)) as never);
});

const picture = (id: number) => `<attachment id="${id}" type="image"></attachment>`;
const shown = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source?.uri);

test('leaves out the picture that stands above the text, once', () => {
  const imageAttachments = [1, 2].map((id) => ({ id, src: `https://a.example/${id}.jpg` }));
  const resource = { imageAttachments };
  const { rerender } = render(draw({ html: `${picture(1)}${picture(2)}${picture(3)}`, resource }));
  expect(shown()).toEqual(['https://a.example/2.jpg']);
  rerender(draw({ html: picture(1), resource }));
  expect(shown()).toEqual(['https://a.example/1.jpg']);
});

test('numbers lists, keeps scripts out and hands links over', () => {
  const customHandleLinkPress = jest.fn();
  const html =
    '<ol><li>Eins</li><li>Zwei</li></ol><script>x()</script><a href="b.example">Mehr</a>';
  render(draw({ html, customHandleLinkPress }));
  expect(screen.getByText('2.')).toBeTruthy();
  expect(screen.queryByText(/x\(\)/)).toBeNull();
  fireEvent.press(screen.getByText('Mehr'));
  expect(customHandleLinkPress).toHaveBeenCalledWith('http://b.example');
});

test.each([
  '<!DOCTYPE html><html><body><p>Hallo</p></body></html>',
  '<?xml:namespace prefix="o" /><p>Hallo<o:p></o:p></p>',
])('shows the text of %s', (html) => {
  render(draw({ html }));
  expect(screen.getByText('Hallo')).toBeTruthy();
});
