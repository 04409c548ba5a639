import { ProfileImage } from '~/extensions/marivo.auth/app/components/ProfileImage';
import { useChangeProfileImage } from '~/extensions/marivo.auth/app/components/withChangeProfileImage';
import { Touchable } from '~/platform/kit';
import { Example, Page } from '../Page';
import { samplePicture } from '../samplePicture';

const statuses = [{ icon: samplePicture.uri }, { icon: '' }, { icon: `${samplePicture.uri}#2` }];

export const ProfileImagePage = () => {
  const { changeProfileImage, updatedImage } = useChangeProfileImage();
  return (
    <Page title="ProfileImage" about="The member's photo with the badges of their statuses.">
      <Example name="uri, userStatus" says="Statuses without an icon show nothing.">
        <ProfileImage imageHeight={120} uri={samplePicture.uri} userStatus={statuses} />
      </Example>
      <Example name="isEditable" says="Press to choose a picture; it waits for the form's save.">
        <Touchable onPress={() => changeProfileImage()}>
          <ProfileImage imageHeight={120} isEditable uri={updatedImage?.uri} />
        </Touchable>
      </Example>
      <Example name="isEditable, uri" says="The camera stands over the photo.">
        <ProfileImage imageHeight={120} isEditable uri={samplePicture.uri} />
      </Example>
      <Example name="isLoading" says="While a new photo is on its way.">
        <ProfileImage imageHeight={120} isLoading uri={samplePicture.uri} />
      </Example>
    </Page>
  );
};
