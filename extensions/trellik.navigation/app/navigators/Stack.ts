import { createStackNavigator } from '@react-navigation/stack';

/**
 * The one stack navigator that all stacks draw with. A navigator made while rendering would be a
 * new component each time, and its screens would lose their state.
 */
export const Stack = createStackNavigator();
