/**
 * Supplies the English wording for the same marivo.auth key tree and the same double-brace slots
 * as de.ts. The texts match by key, not word for word: the button of emailVerificationScreen says
 * 'Reload' here but states in German that the email is confirmed. In languageAlert, with
 * appLanguage filled as English and userLanguage as German, confirming reads 'Continue with
 * German' and cancelling 'Continue with English', so swapping the slots would reverse the choice
 * offered. The 8-character password minimum and the 6-digit login code are written out as plain
 * text, so a change to either means editing both languages by hand.
 */
export const en = {
  marivo: {
    auth: {
      appleSignInButton: {
        appleAuthCanceledError: 'The user canceled the authorization attempt',
        appleAuthFailedError: 'The authorization attempt failed',
        appleAuthInvalidResponseError: 'The authorization request received an invalid response',
        appleAuthNotHandledError: "The authorization request wasn't handled",
        appleAuthUnknownError: 'The authorization attempt failed for an unknown reason',
        buttonText: 'Sign in with Apple',
        registerText: 'Register with Apple',
        unexpectedAuthErrorText: 'An unexpected error ocurred. Please try again',
        unexpectedAuthErrorTitle: 'Login canceled',
      },
      appOutOfDateScreen: {
        description:
          'In order to continue using our app with the newest functionality, please install the latest app version update.',
        linkButtonText: 'To the update',
        title: 'There is a new app version available',
      },
      customLoginScreen: {
        emptyFieldsTitle: 'Info',
        emptyFieldsText: 'Please fill out all fields',
      },
      fraudScreen: {
        description:
          'There have already been multiple app account registrations on this smartphone. Unfortunately, there is only one account per smartphone allowed.',
        logoutButtonText: 'Logout',
        title: 'Multiple Accounts?',
        userPreviouslyDeletedTitle: 'An error ocurred',
        userPreviouslyDeletedDescription: 'A registration is not possible at the moment.',
        multipleDevicesUsedTitle: 'Multiple Accounts?',
        multipleDevicesUsedDescription: 'This account is already in use on another device.',
      },
      emailLoginScreen: {
        forgotPasswordText: 'Forgot password?',
        orDivider: 'or',
        placeholderEmail: 'Email',
        placeholderPassword: 'Password',
      },
      maintenanceModeScreen: {
        title: 'Maintenance mode',
        description: 'App is currently down for maintenance. Please be patient.',
      },
      errorMessages: {
        birthdayInFuture: 'The birthday is not valid',
        customerLoginInvalid: 'Customer id or birthday or wrong',
        emailRepeatNotEqual: 'The email addresses do not match',
        emptyFields: 'Please fill out all fields',
        emptyFieldsTitle: 'Info',
        genderRequired: 'Please choose your gender',
        invalidEmail: 'Invalid email address',
        invalidPassword: 'The password is not long enough. Minimum length is 8 characters',
        magentoRequestError:
          'Unfortunately the login failed. The communication with the webshop was not successful. Please try the login again.',
        magentoResponseParseError:
          'Unfortunately the login failed. The communication with the webshop was not successful. Please try the login again.',
        mergingNotEnabled: 'Connecting existing accounts is currently deactivated',
        mergingNotEnabledTitle: 'Info',
        notMatching: 'No existing account could be found',
        notMatchingTitle: 'Customer id wrong?',
        passwordAlreadySet:
          'The account you are trying to connect, is already connected with another account',
        passwordAlreadySetTitle: 'Info',
        signupInvalid: 'Email or password are wrong',
        unexpectedError: 'Unexpected error',
        userAlreadyExists: 'A user with this email address already exists',
        badPassword: 'Password must be at least 8 characters long',
        badEmailAddress: 'Please, enter valid E-Mail address',
        passwordRepeatNotEqual: 'Provided passwords do not match',
        badPhoneNumber: 'Phone number is not valid',
        emailOtpRequired:
          'Unfortunately the login cannot be carried out with the current app version. Please update your app to match the latest version and try the login again.',
      },
      errorTitles: {
        birthdayInFuture: 'Info',
        customerLoginInvalid: 'Info',
        emailRepeatNotEqual: 'Error',
        signupInvalid: 'Info',
        unexpectedError: 'Error',
        userAlreadyExists: 'Sign up not possible',
        badPassword: 'Bad password',
        badEmailAddress: 'Bad E-Mail address',
        passwordRepeatNotEqual: 'Password no match',
        badPhoneNumber: 'Invalid phone number',
        emailOtpRequired: 'Info',
      },
      cardLoginScreen: {
        infoText:
          'Sign up for free and use our digital customer card with exclusive offers, coupons and other vouchers',
      },
      loginScreen: {
        alreadyHaveAnAccount: 'Already have an account?',
        loginLinkText: 'Login here',
        loginOr: 'or',
        offlineModeTitle: 'App is offline',
        offlineModeMessage:
          'The app cannot establish an internet connection at the moment. Please check your network settings and try again.',
        chooseLocale: 'Change language',
        loginFailedTitle: 'Error',
        loginFailedMessage: 'Login failed',
        facebook: {
          title: 'Cannot register with Facebook',
          message: 'For the first registration it is necessary to register with e-mail',
        },
        google: {
          title: 'Cannot register with Google',
          message: 'For the first registration it is necessary to register with e-mail',
        },
        apple: {
          title: 'Cannot register with Apple',
          message: 'For the first registration it is necessary to register with e-mail',
        },
        disabledSocailRegistrationConfirm: 'OK',
      },
      registerScreen: {
        customUserFieldRequirementActionText: 'Enter email address',
        customUserFieldRequirementCancel: 'Cancel',
        customUserFieldRequirementMessage: 'Please provide your email address beforehand',
        customUserFieldRequirementTitle: 'Info',
        explanation: '',
        placeholderEmail: 'Email',
        placeholderEmailRepeat: 'Email repeat',
        placeholderFirstName: 'Firstname',
        placeholderLastName: 'Lastname',
        placeholderPassword: 'Password',
        placeholderPasswordRepeat: 'Password repeat',
        placeholderBirthday: 'Birthday',
        placeholderGender: 'Select gender',
        registerButtonText: 'Next',
        requiredFormMessage: '* These fields are required',
        verificationDescription: '',
        genderMaleText: 'Male',
        genderFemaleText: 'Female',
        placeholderPhoneNumber: 'Phone number',
        placeholderFriendInviteCode: 'Invite code',
      },
      groupedRegisterScreen: {
        rightNavBarButtonText: 'Next',
        currentStep: 'Step {{currentStep}}/{{numOfSteps}}',
        tosDescription:
          'Yes, I have read the data protection regulations and conditions of participation and I accept them.',
        conditionsOfPrticipation: 'Conditions of participation',
        privacyPolicy: 'Privacy policy',
        finalStepButtonText: 'Next',
      },
      emailVerificationScreen: {
        title: 'EMAIL VERIFICATION',
        description:
          'To proceed using the app, you need to verify your email address. We have sent you a verification email to {{email}}.',
        skippableDescription:
          'We have sent you a verification email to {{email}}. Please confirm your email address within {{days}} days after your registration.',
        buttonText: 'Reload',
        logoutButtonText: 'Logout',
        emailButtonText: {
          normal: 'Email not sent?\n',
          highlighted: 'Try again',
        },
        skipButtonText: 'Skip',
        footerContent: '',
      },
      tosModal: {
        title: 'Required',
        description: '',
      },
      tosModalAcceptText: 'Continue',
      tosModalRejectText: 'Decline',
      tosNotAcceptedAlertText: 'You need to accept our general terms of use and our privacy policy',
      tosText:
        "<p>I have read and accept the <a href='{{terms}}'>general terms of use</a> and the <a href='{{privacyPolicy}}'>privacy policy</a>.</p>",
      privacyPolicyText:
        "<p>I have read and accept the <a href='{{privacyPolicy}}'>privacy policy</a>.</p>",
      termsText: "<p>I have read and accept the <a href='{{terms}}'>general terms of use</a>.</p>",
      logoutAlertTitle: 'Info',
      logoutAlertMessage:
        'In order to continue using the App, you have to accept the terms of use and privacy policy. In case you do not opt in, you have the option to log out',
      logoutAlertConfirm: 'Log out',
      logoutAlertCancel: 'Do not log out',
      friendInviteCodeAlert: {
        title: 'Error',
        text: 'Your entered friend referal code is invalid. Please enter a valid code. You are also able to proceed without being invited by a friend.',
      },
      friendInviteCodeComponent: {
        checkboxDescription: 'I was invited by a friend',
      },
      userMergeScreen: {
        title: 'Connect with existing account?',
        description:
          'In case you already have a customer id, enter it now and get additional offers and benefits.',
        mergeButtonText: 'Connect',
      },
      withShowLicenseLink: {
        showLicenseText: 'Show licenses',
      },
      imagePicker: {
        cancelButtonTitle: 'Cancel',
        takePhotoButtonTitle: 'Camera',
        chooseFromLibraryButtonTitle: 'Gallery',
        permissionDenied: {
          title: 'No Permissions',
          text: 'The app has no permissions to access camera or gallery',
        },
        alertErrorTitle: 'Error',
        alertErrorMessage: 'Unfortunately the app could not access the camera or media library.',
      },
      passwordResetScreen: {
        noEmailFoundErrorTitle: 'E-Mail not found',
        noEmailFoundErrorMessage:
          'No account with the given E-Mail address could be found, please make sure that an account with that E-Mail exists.',
        successTitle: 'E-Mail successfully sent',
        successMessage:
          'We have now successfully sent an E-Mail to {{mail}}. Please open the E-Mail in your mail program in order to reset your password.',
        errorTitle: 'Error',
        errorMessage: 'While resetting your password an error ocurred. Please try again',
        title: 'Forgot your password?',
        description:
          'In case you forgot your password, you can reset it here by entering your E-Mail address. After that we will send you an E-Mail which contains instructions on how to reset your password.',
        bottomDescription: '',
        buttonText: 'Reset password',
        emailPlaceholder: 'E-Mail address ...',
      },
      pelnaDatePicker: {
        confirmButtonText: 'Confirm',
        cancelButtonText: 'Cancel',
      },
      countryPicker: {
        placeholder: 'Search country',
        buttonText: 'Select country',
      },
      requireBirthdayText: 'We use your birtdhay in order to surprise you',
      requireEmailText:
        'We use your email address in order to inform you about our rewards and sweepstakes',
      requireGenderText: 'We use your gender to approach you more personalised',
      customerIdPlaceholder: 'Customer id',
      cityPlaceholder: 'City',
      cityCodePlaceholder: 'Zip code',
      streetPlaceholder: 'Street',
      streetNumberPlaceholder: 'Street number',
      statePlaceholder: 'State',
      missingFieldTitle: 'Info',
      registerButtonText: 'Sign up',
      loginButtonText: 'Log in',
      optButtonText: 'Sign in with email',
      onboardingOneScreenDoneButtonText: 'Ready to go',
      languageAlert: {
        title: 'Switch language?',
        message:
          'The current app language: {{appLanguage}} does not match with the language on your user profile: {{userLanguage}}. Do you wanna change the app language now?',
        confirmText: 'Continue with {{userLanguage}}',
        cancelText: 'Continue with {{appLanguage}}',
      },
      selectLanguageScreen: {
        en: 'English',
        de: 'German',
        sl: 'Slovenian',
        es: 'Spanish',
        fr: 'French',
        it: 'Italian',
        nl: 'Dutch',
        pt: 'Portuguese',
        pl: 'Polish',
        cs: 'Czech',
        ro: 'Romanian',
        hu: 'Hungarian',
        hr: 'Croatian',
        sr: 'Serbian',
        'de-AT': 'German (Austria)',
        'de-CH': 'German (Switzerland)',
        'it-CH': 'Italian (Switzerland)',
        'fr-CH': 'French (Switzerland)',
        alertConfirmText: 'Confirm',
        alertConfirmMessage: 'Changing language will require app restart.',
        alertConfirmButtonText: 'OK',
        alertCancelButtonText: 'Cancel',
      },
      magicLinkModal: {
        tosTitle: 'Please accept the terms of service',
        tosDescription:
          'In order to use the app you need to accept the terms of service and privacy policy',
        tosButtonText: 'Confirm now',
        loginErrorTitle: 'Login failed',
        loginErrorMessage:
          'Unfortunately the login failed. Please try to copy the 6-digit code in your e-mail and paste it here.',
      },
      otpScreen: {
        title: 'Enter email address',
        description:
          'Please enter your email address. A verification code will be sent to this email. The verification code needs to be entered in the next step.',
        placeholderEmail: 'Email',
        getOtpButtonText: 'Send verification code',
        otpRequestErrorTitle: 'Error',
        otpRequestErrorMessage: 'An error ocurred while trying to send an email.',
        verificationTitle: 'Enter your verification code',
        verificationPlaceholder: 'Verification code...',
        verificationCodeAdditionalText:
          'Email with verification code has been sent to your email address. In case you did not receive an email, please make sure that the email address is correct.',
        verificationButtonText: 'Continue',
        verificationErrorTitle: 'Info',
        verificationErrorMessage:
          'The given verification code is not valid and could not be verified',
      },
      validateSession: {
        alertTitle: 'Session expired',
        alertText: 'Please log in again!',
      },
      offlineAlert: {
        title: 'Offline?',
        message:
          'It seems that the app is not connected to the internet at the moment. You can still use the app in the offline mode.',
        confirmButtonText: 'Change to the offline mode',
        cancelButtonText: 'Cancel',
      },
      setupScreen: {
        headerTitle: 'Choose Country',
        setupText: 'In which country do you mainly want to use the app?',
        description: 'Note: The selection cannot be changed afterwards',
        confirmButtonText: 'Confirm',
        saveErrorTitle: 'Saving failed',
        saveErrorMessage: 'Could not save selected country. Please try again later.',
        refetchErrorTitle: 'Loading failed',
        refetchErrorMessage: 'Could not load necessary data. Please try again later.',
        restartTitle: 'Info',
        restartMessage:
          'You chose {{country}}. In order to proceed with that country, a restart of the app is required.',
        restartConfirmText: 'OK',
      },
    },
  },
};
