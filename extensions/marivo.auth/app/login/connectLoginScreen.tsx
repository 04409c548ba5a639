import type { ComponentType } from 'react';
import { connect } from 'react-redux';
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import { createMapDispatchToProps, createMapStateToProps } from './createMapStateToProps';

/** Gives a login screen what all of them read, its own actions and its style. */
export const connectLoginScreen = (
  name: string,
  Screen: ComponentType<any>,
  actions: Parameters<typeof createMapDispatchToProps>[0] = {},
): ComponentType<any> =>
  connect(
    createMapStateToProps(),
    createMapDispatchToProps(actions),
  )(connectStyle(ext(name))(Screen) as ComponentType<any>);
