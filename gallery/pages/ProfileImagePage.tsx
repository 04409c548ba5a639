/*
 * Shows the profile image in its display, editable and loading forms, at one height of 120 so that
 * they can be compared. It holds no state, and the editable examples pass no handler.
 */
import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

/**
 * The #2 makes the third address differ from the first, while a fragment leaves the picture's data
 * as it is.
 */
const statuses = [{ icon: samplePicture.uri }, { icon: '' }, { icon: `${samplePicture.uri}#2` }];

export const ProfileImagePage = () => (
  <Page title="ProfileImage" about="The member's photo with the badges of their statuses.">
    <Example name="uri, userStatus" says="Statuses without an icon show nothing.">
      <ProfileImage imageHeight={120} uri={samplePicture.uri} userStatus={statuses} />
    </Example>
    <Example name="isEditable" says="With and without a photo.">
      <ProfileImage imageHeight={120} isEditable uri={samplePicture.uri} />
      <ProfileImage imageHeight={120} isEditable />
    </Example>
    <Example name="isLoading" says="While a new photo is on its way.">
      <ProfileImage imageHeight={120} isLoading uri={samplePicture.uri} />
    </Example>
  </Page>
);
