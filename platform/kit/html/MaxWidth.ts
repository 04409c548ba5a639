import { createContext } from 'react';
import { Dimensions } from 'react-native';

/** The widest that a picture in a text may be. */
export const MaxWidth = createContext(Dimensions.get('window').width);
