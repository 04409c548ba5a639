/*
 * Leads from the intro slides to the camera and hands the picture, together with the route params,
 * to InvoiceSubmitScreen. A flag with three values decides what shows: undefined for a spinner,
 * true for the slides, false for the camera. It is settled from device storage, and the header
 * button flips it later. Photos for the archive skip both the slides and that button. The camera
 * part checks the focus again after each picture, since the member may have left meanwhile.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaCamera } from '~/extensions/marivo.camera/app/components/PelnaCamera';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaIntroSlider } from '~/extensions/marivo.pelnova/app/components/PelnaIntroSlider';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import type { CameraHandle } from '~/platform/device/camera';
import AsyncStorage from '~/platform/device/storage';
import { Alert, connectStyle, Image, Screen, Spinner, type Style, View } from '~/platform/kit';
import focusFrame from '../assets/invoice-focus-frame.png';
import slide1 from '../assets/invoice-tutorial-01.png';
import slide2 from '../assets/invoice-tutorial-02.png';
import slide3 from '../assets/invoice-tutorial-03.png';
import { ext } from '../const';
import { openPhotoScreen } from '../services/openPhotoScreen';

const STORAGE_KEY = 'invoiceOnboardingShown';
const PICTURE = { width: 1080, quality: 0.7 };

/**
 * A function, so the texts are looked up when the slides show and not when the module loads. Index
 * 0 gives step1 with onboardingSlide1Title and onboardingSlide1Text.
 */
const getSlides = () =>
  [slide1, slide2, slide3].map((image, index) => ({
    key: `step${index + 1}`,
    title: I18n.t(ext(`scanInvoiceScreen.onboardingSlide${index + 1}Title`)),
    text: I18n.t(ext(`scanInvoiceScreen.onboardingSlide${index + 1}Text`)),
    image,
  }));

/** Whether the slides show: on the first visit, and when the member asks for them. */
function useIntro(isArchive: boolean) {
  // Undefined means that the storage hasn't answered yet. The archive needs no answer and starts
  // with the camera.
  const [isShown, setIsShown] = useState<boolean | undefined>(isArchive ? false : undefined);
  useEffect(() => {
    if (isArchive) return;
    // When the read fails, the second handler picks the camera, so the spinner can't stay forever.
    AsyncStorage.getItem(STORAGE_KEY).then(
      (shown) => {
        setIsShown(!shown);
        // Written as soon as the slides are due, not when they are finished, so leaving halfway
        // counts as seen. If the write fails, they show again on the next visit.
        if (!shown) AsyncStorage.setItem(STORAGE_KEY, '1').catch(() => undefined);
      },
      () => setIsShown(false),
    );
  }, [isArchive]);
  return [isShown, setIsShown] as const;
}

/**
 * The frame and the button wait for the camera's authorization. The params aren't read here, only
 * passed on with the picture.
 */
function PhotoCamera({ params, style }: { params: object; style: Style }) {
  const [isReady, setIsReady] = useState(false);
  const [isTaking, setIsTaking] = useState(false);
  const camera = useRef<CameraHandle>(null);
  const navigation = useNavigation();
  const isFocused = useIsFocused();

  // The camera ends with its screen, and may leave a picture unanswered.
  useEffect(() => {
    if (!isFocused) setIsTaking(false);
  }, [isFocused]);

  const takePicture = async () => {
    // Without a handle there is nothing to take a picture with; returning before the flag is set
    // keeps the button from loading.
    if (!camera.current) return;
    setIsTaking(true);
    try {
      const data = await camera.current.takePicture(PICTURE);
      // Asks the navigation itself, because isFocused from the render is the value at the time of
      // the press. A picture that arrives after the member has left is dropped instead of opening
      // a screen over another one.
      if (navigation.isFocused()) openPhotoScreen('InvoiceSubmitScreen', { ...params, data });
    } catch {
      // A failure after leaving stays silent; the finally block still runs.
      if (!navigation.isFocused()) return;
      Alert.alert(
        I18n.t(ext('errorMessages.unexpectedErrorTitle')),
        I18n.t(ext('errorMessages.unexpectedErrorText')),
      );
    } finally {
      setIsTaking(false);
    }
  };

  if (!hasExtension('marivo.camera')) return <Screen />;
  return (
    <Screen>
      <View styleName="flexible">
        <PelnaCamera
          onAuthorizationChanged={setIsReady}
          onRef={(handle) => {
            camera.current = handle;
          }}
          cameraProps={{ style: style.cameraView }}
        />
        {isReady && (
          <View styleName="flexible center" pointerEvents="none">
            <Image
              source={focusFrame}
              style={{ flex: 1, width: '90%', marginVertical: 10, resizeMode: 'contain' }}
            />
          </View>
        )}
      </View>
      {isReady && (
        <PelnaButton
          fullWidth
          buttonStyle={{ borderRadius: 0 }}
          iconName="take-receipt-photo"
          defaultIcon="take-a-photo"
          loading={isTaking}
          onPress={takePicture}
          testID="receiptPhoto.take"
        >
          {I18n.t(ext('invoiceScanButtonText'))}
        </PelnaButton>
      )}
    </Screen>
  );
}

/**
 * rawRksvBon is set when a scanned code needs a photo, isReceiptArchive when the archive asks for
 * one. All three go on to the submit screen.
 */
interface Params {
  rawRksvBon?: string;
  isReceiptArchive?: boolean;
  isOpenInNavStack?: boolean;
}

function ScanInvoiceView({ style, ...props }: Partial<ScreenProps> & { style: Style }) {
  const { rawRksvBon, isReceiptArchive = false, isOpenInNavStack } = getRouteParams<Params>(props);
  const [isIntroShown, setIsIntroShown] = useIntro(isReceiptArchive);
  const { navigation } = props;

  useEffect(() => {
    if (isReceiptArchive) return;
    // The handler flips the current value through an updater, so the button needn't be set again
    // on each change. Pressed before the storage has answered, it turns undefined into true and
    // shows the slides.
    navigation?.setOptions({
      headerRight: () => (
        <GenericNavigationBarItem
          nodeName="IconNode"
          iconName="about"
          iconRestProps={{ defaultIcon: 'about' }}
          action={{ handler: () => setIsIntroShown((isShown) => !isShown) }}
        />
      ),
    });
  }, [navigation, isReceiptArchive, setIsIntroShown]);

  // Compared strictly, since false is a settled answer and leads to the camera.
  if (isIntroShown === undefined) {
    return (
      <Screen styleName="center">
        <Spinner size="large" />
      </Screen>
    );
  }
  if (isIntroShown) {
    // The slides take the place of the camera, which is therefore unmounted while they show and
    // mounted afresh when they close.
    return <PelnaIntroSlider slides={getSlides()} closeOnboarding={() => setIsIntroShown(false)} />;
  }
  return <PhotoCamera style={style} params={{ rawRksvBon, isReceiptArchive, isOpenInNavStack }} />;
}

/** Takes the photo of a receipt, after a short lesson on the first visit. */
export const ScanInvoiceScreen = loginRequired(
  connectStyle(ext('ScanInvoiceScreen'))(ScanInvoiceView),
);
