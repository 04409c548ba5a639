/*
 * Presses the buttons of the picker more often than its limits allow and reads the quantity that
 * is left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { QuantityPicker } from './QuantityPicker';

/**
 * Holds the quantity as a screen would, since the picker itself stores none.
 */
function Picker(limits: { availableQuantity: number; availablePoints: number }) {
  const [quantity, setQuantity] = useState(1);
  return (
    <QuantityPicker
      {...limits}
      quantity={quantity}
      onQuantityChange={setQuantity}
      neededPoints={100}
    />
  );
}

// Points for 200/100 = 2 units stop the second case. In the third, five presses from 1 give 6.
test.each([
  ['as many as are left', { availableQuantity: 3, availablePoints: 1000 }, 3],
  ['as many as the points pay for', { availableQuantity: 8, availablePoints: 200 }, 2],
  ['more where nothing limits them', { availableQuantity: -1, availablePoints: 1000 }, 6],
])('a member can order %s', (_, limits, most) => {
  render(<Picker {...limits} />);
  const press = (button: string) => {
    // The surplus presses must change nothing, in either direction.
    for (let i = 0; i < 5; i += 1) fireEvent.press(screen.getByTestId(`quantity.${button}`));
    return screen.getByTestId('quantity').props.children;
  };
  expect(press('more')).toBe(most);
  expect(press('less')).toBe(1);
});
