/*
 * Shows the member's name, points and, if wanted, profile picture, all read from the store. On
 * mounting it announces a load of the customer relationship to the tree around it, and the points
 * line appears once the store has points. The name opens the account screen; the picture does so
 * too, unless it still offers to take a photo. That offer goes through `onPress`, a prop that
 * `withChangeProfileImage` deals with around the view.
 */
import { useSelector } from 'react-redux';
import defaultPicture from '~/extensions/marivo.auth/app/assets/images/default-profile-picture.png';
import {
  type ChangeProfileImage,
  withChangeProfileImage,
} from '~/extensions/marivo.auth/app/components/withChangeProfileImage';
import { getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { BaseImageComponent } from '~/extensions/marivo.pelnova/app/components/BaseImageComponent';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  describeIcon,
  Icon,
  type Style,
  Subtitle,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { fetchCustomerRelationship } from '../state/actions';
import { getPoints } from '../state/selectors';
import { type TreeComponentProps, useTreeLoads } from './treeComponents';

interface Props extends TreeComponentProps {
  withProfilePicture?: boolean;
  /** Never offers to take a picture. */
  setProfilePictureDisabled?: boolean;
  onPress: ChangeProfileImage;
  style?: Partial<
    Record<
      | 'container'
      | 'row'
      | 'image'
      | 'imageWrapper'
      | 'textWrapper'
      | 'name'
      | 'message'
      | 'pointsText',
      Style
    >
  >;
}

const CAMERA = { color: 'grey', fontSize: 32 };

/**
 * Made once outside the component, as it needs nothing from the props.
 */
const openAccount = () => navigateTo(ext('AccountScreen'));
const text = textsOf(ext('genericProfileComponent'));

function GenericProfileComponentView({
  withProfilePicture = false,
  setProfilePictureDisabled = false,
  onPress,
  componentMounted,
  testID = 'genericProfileComponent',
  style = {},
}: Props) {
  const dispatch = useAppDispatch();
  const user = useSelector(getUser);
  const points = useSelector(getPoints);
  // Runs even while the points are undefined; the result is drawn only in the branch below that
  // checks them.
  const amount = formatNumberWithLocale(points);
  // The tree runs a load once for each name. `LoyaltyCardComponent` can announce the same name, so
  // a tree that holds both sends one request, provided that the name stays equal in both.
  useTreeLoads(componentMounted, [
    { name: 'fetchCustomerRelationship', func: () => dispatch(fetchCustomerRelationship()) },
  ]);

  // The user, the list of photos and its first entry may each be absent; the default picture then
  // stands in.
  const photo = user?.photos?.[0]?.photo_url;
  // True when there is nothing left to offer: a photo exists, or taking one is switched off. It
  // decides the label, the target of a press and the camera icon together, so the three agree.
  // With no photo and the switch on, the default picture shows without a camera and a press opens
  // the account.
  const isSettled = Boolean(photo) || setProfilePictureDisabled;
  return (
    <View style={style.container} testID={testID}>
      <View style={style.row}>
        {withProfilePicture ? (
          <Touchable
            style={style.imageWrapper}
            accessibilityLabel={describeIcon(isSettled ? 'user-profile' : 'take-a-photo')}
            onPress={() => (isSettled ? openAccount() : onPress(true))}
          >
            <BaseImageComponent
              source={photo ? { uri: photo } : defaultPicture}
              placeholderSource={defaultPicture}
              style={style.image}
            />
            {isSettled ? null : (
              <View styleName="fill-parent center">
                <Icon name="take-a-photo" style={CAMERA} />
              </View>
            )}
          </Touchable>
        ) : null}
        <View style={style.textWrapper}>
          <Title testID="genericProfileComponent.title" style={style.name} onPress={openAccount}>
            {text('name', { first_name: user?.first_name ?? '' })}
          </Title>
          {points === undefined ? null : (
            <Subtitle testID="genericProfileComponent.subTitle" style={style.message}>
              {text('message', { amount })}
              <Text style={style.pointsText}>{text('points', { amount })}</Text>
            </Subtitle>
          )}
        </View>
      </View>
    </View>
  );
}

/** Greets the member and tells the points. */
export const GenericProfileComponent = withChangeProfileImage(GenericProfileComponentView);
