import { connect } from 'react-redux';
import type { AnyComponent } from '~/platform/app-builder';
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import { createMapDispatchToProps, createMapStateToProps } from './createMapStateToProps';

/** Gives a login screen what all of them read, its own actions and its style. */
export const connectLoginScreen = (
  name: string,
  Screen: AnyComponent,
  actions: Parameters<typeof createMapDispatchToProps>[0] = {},
): AnyComponent =>
  connect(
    createMapStateToProps(),
    createMapDispatchToProps(actions),
  )(connectStyle(ext(name))(Screen));
