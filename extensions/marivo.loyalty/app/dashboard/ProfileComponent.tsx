/*
 * Greets the member from the store, either in three plain lines or with photo, name and points
 * that can be pressed. It serves two surroundings: the dashboard passes the photo and the links,
 * while a configured tree passes `componentMounted` and learns from it which loads the component
 * needs. Both layouts announce the same loads.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { fetchUserProfile } from '~/extensions/marivo.auth/app/services/loads';
import { getAppSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Caption,
  connectStyle,
  getTestProps,
  Heading,
  SoftHyphens,
  type Style,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { type TreeComponentProps, useTreeLoads } from '../configured/treeComponents';
import { ext } from '../const';
import { fetchCustomerRelationship } from '../state/actions';
import { getPoints } from '../state/selectors';

/**
 * Every property but the style is optional, so that the component can be drawn from a
 * configuration alone.
 */
interface Props extends Pick<TreeComponentProps, 'componentMounted' | 'testID'> {
  /** "simple" greets in three lines, without a photo. */
  layoutType?: string;
  /**
   * Called only in the full layout; the simple one ignores it along with both links.
   */
  renderProfileImage?: () => ReactNode;
  openAccountScreen?: () => void;
  openActivityFeedModal?: () => void;
  style: Style;
}

/**
 * Stands in for a link that the caller leaves out, so `onPress` is always a function.
 */
const nothing = () => undefined;

function ProfileComponentView({
  layoutType = '',
  renderProfileImage,
  openAccountScreen = nothing,
  openActivityFeedModal = nothing,
  componentMounted,
  testID = 'profileComponent',
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const user = useSelector(getUser);
  const appSettings = useSelector(getAppSettings);
  const points = useSelector(getPoints) ?? 0;
  // With no user both names are empty strings: the simple layout then greets without a name, and
  // the full one leaves the name link out.
  const { first_name: firstName = '', last_name: lastName = '' } = user ?? {};

  // Only describes the loads; the tree decides when to run them. On the dashboard no
  // `componentMounted` is passed, so nothing is announced and the data has to come from the
  // dashboard's own loading. It stands before the choice of layout, as a hook must run on each
  // render.
  useTreeLoads(componentMounted, [
    { name: 'fetchCustomerRelationship', func: () => dispatch(fetchCustomerRelationship()) },
    { name: 'fetchUserProfile', func: () => dispatch(fetchUserProfile()) },
  ]);

  // Any other value, the default '' included, falls through to the full layout.
  if (layoutType === 'simple') {
    return (
      <View {...getTestProps(testID)} style={style.simple?.container}>
        <Text>{I18n.t(ext('profileComponent.simple.welcomeMessage'))}</Text>
        <Text styleName="bold" style={style.simple?.name}>
          <SoftHyphens>{firstName}</SoftHyphens>
        </Text>
        <Caption>{I18n.t(ext('profileComponent.simple.points'), { count: points })}</Caption>
      </View>
    );
  }
  // With profile pictures switched off in the app settings, extra space on top makes up for the
  // missing photo.
  const gap = appSettings?.enable_profile_picture ? '' : 'xl-gutter-top';
  return (
    <View {...getTestProps(testID)} styleName="solid">
      {renderProfileImage?.()}
      <View styleName={`vertical md-gutter-bottom md-gutter-horizontal ${gap}`}>
        {firstName && lastName ? (
          <Touchable accessibilityRole="link" onPress={openAccountScreen}>
            <Heading styleName="h-center">
              <SoftHyphens>{`${firstName} ${lastName}`}</SoftHyphens>
            </Heading>
          </Touchable>
        ) : null}
        <Touchable accessibilityRole="link" onPress={openActivityFeedModal}>
          <Title styleName="h-center" style={style.points}>
            {I18n.t(ext('loyaltyPoints'), { count: points })}
          </Title>
        </Touchable>
      </View>
    </View>
  );
}

/** Greets the member with photo, name and points. */
export const ProfileComponent = connectStyle(ext('ProfileComponent'))(ProfileComponentView);
