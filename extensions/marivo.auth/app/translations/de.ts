/**
 * Holds the German texts for login, registration and account screens as one nested constant under
 * marivo.auth. The key tree is the same as in en.ts, so a key added, renamed or removed here needs
 * the same change there. Names in double braces, such as {{email}} or {{days}}, are slots for
 * values and must keep their spelling when a sentence is reworded; the password reset text uses
 * {{mail}}, not {{email}}. tosText, privacyPolicyText and termsText are HTML whose link targets
 * are slots too, so tags and quotes belong to the text. Several errors have their message in
 * errorMessages and their heading under the same key in errorTitles.
 */
export const de = {
  marivo: {
    auth: {
      appleSignInButton: {
        appleAuthCanceledError: 'Der Anmeldeprozess wurde leider abgebrochen',
        appleAuthFailedError:
          'Der Anmeldeprozess ist fehlgeschlagen. Bitte den Login nochmals versuchen',
        appleAuthInvalidResponseError:
          'Der Anmeldeprozess ist fehlgeschlagen. Bitte den Login nochmals versuchen',
        appleAuthNotHandledError:
          'Der Anmeldeprozess ist fehlgeschlagen. Bitte den Login nochmals versuchen',
        appleAuthUnknownError:
          'Der Anmeldeprozess ist fehlgeschlagen. Bitte den Login nochmals versuchen',
        buttonText: 'Mit Apple anmelden',
        registerText: 'Mit Apple registrieren',
        unexpectedAuthErrorText:
          'Es ist ein unerwarteter Fehler aufgetreten. Bitte den Login nochmals versuchen',
        unexpectedAuthErrorTitle: 'Login fehlgeschlagen',
      },
      appOutOfDateScreen: {
        description:
          'Um die App weiterhin mit den neuesten Funktionen nutzen zu können, bitten wir Sie die aktuellste App-Version zu installieren.',
        linkButtonText: 'Zum Update',
        title: 'Es steht ein neues App Update zur Verfügung',
      },
      customLoginScreen: {
        emptyFieldsTitle: 'Hinweis',
        emptyFieldsText: 'Bitte alle Felder ausfüllen',
      },
      fraudScreen: {
        description:
          'Für dieses Mobiltelefon wurde bereits ein App Nutzer angelegt.\nPro Mobiltelefon ist nur ein Nutzer erlaubt, daher wurde Ihr neuer Account gesperrt.',
        logoutButtonText: 'Abmelden',
        title: 'Mehrfacher Account?',
        userPreviouslyDeletedTitle: 'Es ist ein Fehler aufgetreten',
        userPreviouslyDeletedDescription: 'Eine Registrierung ist derzeit nicht möglich.',
        multipleDevicesUsedTitle: 'Mehrfacher Account?',
        multipleDevicesUsedDescription:
          'Dieser Account wird bereits auf einem anderen Gerät genutzt.',
      },
      emailLoginScreen: {
        forgotPasswordText: 'Passwort vergessen?',
        orDivider: 'oder',
        placeholderEmail: 'Email',
        placeholderPassword: 'Passwort',
      },
      maintenanceModeScreen: {
        title: 'Wartungsmodus',
        description:
          'Die App befindet sich gerade im Wartungsmodus und kann vorübergehend leider nicht verwendet werden.',
      },
      errorMessages: {
        birthdayInFuture: 'Der Geburtstag ist nicht gültig',
        customerLoginInvalid: 'Kundennummer oder Geburtstag sind falsch',
        emailRepeatNotEqual: 'Die Email Adressen stimmen nicht überein',
        emptyFields: 'Bitte füllen Sie alle Felder korrekt aus.',
        emptyFieldsTitle: 'Hinweis',
        genderRequired: 'Bitte Geschlecht auswählen',
        invalidEmail: 'Ungültige Email Adresse',
        invalidPassword: 'Das Passwort muss mindestens aus 8 Zeichen bestehen',
        magentoRequestError:
          'Der Login war leider nicht erfolgreich. Die Kommunikation mit dem Webshop ist leider fehlgeschlagen. Bitte versuche den Login nochmals.',
        magentoResponseParseError:
          'Der Login war leider nicht erfolgreich. Die Kommunikation mit dem Webshop ist leider fehlgeschlagen. Bitte versuche den Login nochmals.',
        mergingNotEnabled:
          'Das Verknüpfen mit einem bestehenden Benutzerkonto ist zurzeit deaktiviert',
        mergingNotEnabledTitle: 'Hinweis',
        notMatching: 'Es konnte kein bestehendes Benutzerkonto gefunden werden',
        notMatchingTitle: 'Kundennummer falsch?',
        passwordAlreadySet: 'Dieses Benutzerkonto ist bereits mit einem Account verknüpft',
        passwordAlreadySetTitle: 'Hinweis',
        signupInvalid: 'Email oder Passwort sind falsch',
        unexpectedError: 'Unerwarteter Fehler',
        userAlreadyExists: 'Es existiert bereits ein User mit dieser Email Adresse',
        badPassword: 'Das Passwort muss mindestens 8 Zeichen lang sein',
        badEmailAddress: 'Bitte verwende eine gültige E-Mail Adresse',
        passwordRepeatNotEqual: 'Die angegebenen Passwörter stimmen nicht überein',
        badPhoneNumber: 'Telefonnummer ist nicht gültig',
        emailOtpRequired:
          'Der Login kann mit dieser App Version leider nicht durchgeführt werden. Bitte updaten Sie auf die neueste Version und probieren Sie den Login erneut.',
      },
      errorTitles: {
        birthdayInFuture: 'Hinweis',
        customerLoginInvalid: 'Hinweis',
        emailRepeatNotEqual: 'Fehler',
        signupInvalid: 'Hinweis',
        unexpectedError: 'Fehler',
        userAlreadyExists: 'Registrierung nicht möglich',
        badPassword: 'Schlechtes Passwort',
        badEmailAddress: 'Ungültige E-Mail Adresse',
        passwordRepeatNotEqual: 'Passwort stimmt nicht überein',
        badPhoneNumber: 'Ungültige Telefonnummer',
        emailOtpRequired: 'Hinweis',
      },
      cardLoginScreen: {
        infoText:
          'Jetzt kostenlos registrieren und von der digitalen Kundenkarte mit Rabatten, exklusiven Coupons und weiteren Vorteilen profitieren',
      },
      loginScreen: {
        alreadyHaveAnAccount: 'Bereits einen Account?',
        loginLinkText: 'Hier einloggen',
        loginOr: 'oder',
        offlineModeTitle: 'Internetverbindung benötigt',
        offlineModeMessage:
          'Die App kann zurzeit keine Verbindung zum Internet herstellen. Um Inhalte zu laden, stellen Sie eine Internetverbindung her und starten Sie die App neu.',
        chooseLocale: 'Sprache ändern',
        loginFailedTitle: 'Fehler',
        loginFailedMessage: 'Login fehlgeschlagen',
        facebook: {
          title: 'Registrierung mit Facebook nicht möglich',
          message:
            'Für die erstmalige Registrierung ist es notwendig sich mit E-Mail zu registrieren',
        },
        google: {
          title: 'Registrierung mit Google nicht möglich',
          message:
            'Für die erstmalige Registrierung ist es notwendig sich mit E-Mail zu registrieren',
        },
        apple: {
          title: 'Registrierung mit Apple nicht möglich',
          message:
            'Für die erstmalige Registrierung ist es notwendig sich mit E-Mail zu registrieren',
        },
        disabledSocailRegistrationConfirm: 'OK',
      },
      registerScreen: {
        customUserFieldRequirementActionText: 'E-Mail-Adresse angeben',
        customUserFieldRequirementCancel: 'Abbrechen',
        customUserFieldRequirementMessage: 'Bitte geben sie zuvor Ihre E-Mail-Adresse an',
        customUserFieldRequirementTitle: 'Hinweis',
        explanation: '',
        placeholderEmail: 'Email',
        placeholderEmailRepeat: 'Email wiederholen',
        placeholderFirstName: 'Vorname',
        placeholderLastName: 'Nachname',
        placeholderPassword: 'Passwort',
        placeholderPasswordRepeat: 'Passwort wiederholen',
        placeholderBirthday: 'Geburtstag',
        placeholderGender: 'Geschlecht auswählen',
        registerButtonText: 'Weiter',
        requiredFormMessage: '* Diese Felder sind Pflichtfelder',
        verificationDescription: '',
        genderMaleText: 'Männlich',
        genderFemaleText: 'Weiblich',
        placeholderPhoneNumber: 'Telefonnummer',
        placeholderFriendInviteCode: 'Einladungscode',
      },
      groupedRegisterScreen: {
        rightNavBarButtonText: 'Weiter',
        currentStep: 'Schritt {{currentStep}}/{{numOfSteps}}',
        tosDescription:
          'Ja, ich habe die Datenschutzbestimmungen und Teilnahmebedingungen gelesen und akzeptiere sie.',
        conditionsOfPrticipation: 'Teilnahmebedingungen',
        privacyPolicy: 'Datenschutzbestimmungen',
        finalStepButtonText: 'Weiter',
      },
      emailVerificationScreen: {
        title: 'Bitte E-Mail verifizieren',
        description:
          'Wir haben Ihnen eine E-Mail mit einem Bestätigungslink an {{email}} gesendet. Bitte bestätigen Sie Ihre E-Mail Adresse, um die App weiterhin nutzen zu können.',
        skippableDescription:
          'Wir haben Ihnen eine E-Mail mit einem Bestätigungslink an {{email}} gesendet. Bitte bestätigen Sie Ihre E-Mail Adresse innerhalb von {{days}} Tagen nach Ihrer Registrierung.',
        buttonText: 'E-Mail bestätigt',
        logoutButtonText: 'Abmelden',
        emailButtonText: {
          normal: 'E-Mail nicht gesendet?\n',
          highlighted: 'Versuchen Sie es nochmal',
        },
        skipButtonText: 'Überspringen',
        footerContent: '',
      },
      tosModal: {
        title: 'Erforderlich',
        description: '',
      },
      tosModalAcceptText: 'Weiter',
      tosModalRejectText: 'Ablehnen',
      tosNotAcceptedAlertText:
        'Bitte den allgemeinen Teilnahmebedingungen und Datenschutzbestimmungen zustimmen.',
      tosText:
        "<p>Ich habe die <a href='{{terms}}'>allgemeinen Teilnahmebedingungen</a> und die <a href='{{privacyPolicy}}'>Datenschutzbestimmungen</a> gelesen und akzeptiert.</p>",
      privacyPolicyText:
        "<p>Ich habe die <a href='{{privacyPolicy}}'>Datenschutzbestimmungen</a> gelesen und akzeptiert.</p>",
      termsText:
        "<p>Ich habe die <a href='{{terms}}'>allgemeinen Teilnahmebedingungen</a> gelesen und akzeptiert.</p>",
      logoutAlertTitle: 'Hinweis',
      logoutAlertMessage:
        'Um weiterhin die Vorteile der App nutzen zu können, müssen die Teilnahmebedingungen und Datenschutzbestimmungen akzeptiert werden. Wenn diese nicht akzeptieren werden, besteht die Möglichkeit zum Abmelden',
      logoutAlertConfirm: 'Abmelden',
      logoutAlertCancel: 'Nicht abmelden',
      friendInviteCodeAlert: {
        title: 'Fehler',
        text: 'Der eingegebene Einladungscode ist nicht gültig. Bitte geben sie einen gültigen Code ein. Sie können auch ohne Einladungscode fortfahren.',
      },
      friendInviteCodeComponent: {
        checkboxDescription: 'Ich wurde von einem Freund eingeladen',
      },
      userMergeScreen: {
        title: 'Mit bestehendem Benutzerkonto verknüpfen?',
        description:
          'Besitzt du bereits eine Kundennummer, dann kannst du diese hier hinterlegen um dadurch erweiterte Vorteile und Angebote zu erhalten.',
        mergeButtonText: 'Mit Konto verknüpfen',
      },
      withShowLicenseLink: {
        showLicenseText: 'Lizenzen anzeigen',
      },
      imagePicker: {
        cancelButtonTitle: 'Abbrechen',
        takePhotoButtonTitle: 'Kamera',
        chooseFromLibraryButtonTitle: 'Fotomediathek',
        permissionDenied: {
          title: 'Keine Berechtigung',
          text: 'Die App hat keine Berechtigung auf die Kamera und auf die Fotomediathek zuzugreifen',
        },
        alertErrorTitle: 'Fehler',
        alertErrorMessage:
          'Der Zugriff auf die Kamera oder Fotomediathek war leider nicht möglich.',
      },
      passwordResetScreen: {
        noEmailFoundErrorTitle: 'E-Mail nicht gefunden',
        noEmailFoundErrorMessage:
          'Es konnte leider kein Konto mit dieser E-Mail-Adresse gefunden werden. Bitte vergewissern Sie sich, dass ein Konto mit der von Ihnen eingegebenen E-Mail-Adresse existiert.',
        successTitle: 'E-Mail erfolgreich versendet',
        successMessage:
          'Wir haben nun eine E-Mail an {{mail}} versendet mit welcher Sie das Passwort zurücksetzen können. Bitte öffnen Sie dazu jetzt ihr E-Mail Programm.',
        errorTitle: 'Fehler',
        errorMessage:
          'Beim Zurücksetzen des Passworts ist leider ein Fehler aufgetreten. Bitte nochmals versuchen',
        title: 'Passwort vergessen?',
        description:
          'Falls Sie Ihr Passwort vergessen haben kann es hier zurückgesetzt werden. Dazu bitte die E-Mail-Adresse eingeben, und wir senden dann eine E-Mail mit welcher das Passwort zurückgesetzt werden kann.',
        bottomDescription: '',
        buttonText: 'Passwort zurücksetzen',
        emailPlaceholder: 'E-Mail-Adresse ...',
      },
      pelnaDatePicker: {
        confirmButtonText: 'Bestätigen',
        cancelButtonText: 'Abbrechen',
      },
      countryPicker: {
        placeholder: 'Land eingeben',
        buttonText: 'Land auswählen',
      },
      requireBirthdayText: 'Wir verwenden deinen Geburtstag um dich zu überraschen',
      requireEmailText:
        'Wir verwenden deine Email um mit dir über eingelöste Prämien oder Gewinnspiele in Kontakt zu treten',
      requireGenderText:
        'Wir verwenden dein Geschlecht um mit dir personalisierter in Kontakt zu treten',
      customerIdPlaceholder: 'Kundennummer',
      cityPlaceholder: 'Stadt',
      cityCodePlaceholder: 'Postleitzahl',
      streetPlaceholder: 'Straße',
      streetNumberPlaceholder: 'Hausnummer',
      statePlaceholder: 'Bundesland',
      missingFieldTitle: 'Hinweis',
      registerButtonText: 'Neu registrieren',
      loginButtonText: 'Einloggen',
      optButtonText: 'Mit E-Mail anmelden',
      onboardingOneScreenDoneButtonText: "Los geht's",
      languageAlert: {
        title: 'Sprache wechseln?',
        message:
          'Die aktuelle App Sprache: {{appLanguage}} entspricht nicht der Sprache des Benutzerkontos: {{userLanguage}}. Möchtest du die App Sprache jetzt ändern?',
        confirmText: 'Weiter mit {{userLanguage}}',
        cancelText: 'Weiter mit {{appLanguage}}',
      },
      selectLanguageScreen: {
        en: 'Englisch',
        de: 'Deutsch',
        sl: 'Slowenisch',
        es: 'Spanisch',
        fr: 'Französisch',
        it: 'Italienisch',
        nl: 'Niederländisch',
        pt: 'Portugiesisch',
        pl: 'Polnische',
        cs: 'Tschechisch',
        ro: 'Rumänisch',
        hu: 'Ungarisch',
        hr: 'Kroatisch',
        sr: 'Serbisch',
        'de-AT': 'Deutsch (Österreich)',
        'de-CH': 'Deutsch (Schweiz)',
        'it-CH': 'Italienisch (Schweiz)',
        'fr-CH': 'Französisch (Schweiz)',
        alertConfirmText: 'Bestätigen',
        alertConfirmMessage: 'Das Ändern der Sprache erfordert einen Neustart der App.',
        alertConfirmButtonText: 'OK',
        alertCancelButtonText: 'Abbrechen',
      },
      magicLinkModal: {
        tosTitle: 'Bitte akzeptiere die Nutzungsbedingungen',
        tosDescription:
          'Damit du die App verwenden kannst, musst du zuerst die Nutzungsbedingungen und die Datenschutzrichtlinie akzeptieren',
        tosButtonText: 'Jetzt bestätigen',
        loginErrorTitle: 'Login fehlgeschlagen',
        loginErrorMessage:
          'Der Login ist leider fehlgeschlagen. Bitte versuche den 6-stelligen Code aus der E-Mail zu kopieren und hier einzufügen.',
      },
      otpScreen: {
        title: 'E-Mail Adresse eingeben',
        description:
          'Wir senden einen Verifizierungscode an die angegebene E-Mail Adresse. Dieser Verifizierungscode muss dann im nächsten Schritt eingegeben werden um die Anmeldung durchzuführen.',
        placeholderEmail: 'E-Mail Adresse',
        getOtpButtonText: 'Verifizierungscode senden',
        otpRequestErrorTitle: 'Fehler',
        otpRequestErrorMessage: 'Beim Senden der E-Mail ist ein Fehler aufgetreten.',
        verificationTitle: 'Bestätigungscode eingeben',
        verificationPlaceholder: 'Bestätigungscode...',
        verificationCodeAdditionalText:
          'Es wurde eine E-Mail mit einem Bestätigungscode an die angegebene E-Mail Address gesendet. Sollte keine E-Mail angekommen sein, bitte sicherstellen ob die E-Mail Addresse korrekt eingegeben wurde.',
        verificationButtonText: 'Fortfahren',
        verificationErrorTitle: 'Hinweis',
        verificationErrorMessage:
          'Der eingegebene Code ist ungültig oder konnte nicht verifiziert werden.',
      },
      validateSession: {
        alertTitle: 'Sitzung abgelaufen',
        alertText: 'Bitte neu anmelden!',
      },
      offlineAlert: {
        title: 'Offline?',
        message:
          'Es scheint als ob die App zurzeit keine Internetverbindung hat. Die App kann auch eingeschränkt im Offline Modus genutzt werden.',
        confirmButtonText: 'In den Offline Modus wechseln',
        cancelButtonText: 'Abbrechen',
      },
      setupScreen: {
        headerTitle: 'Länderauswahl',
        setupText: 'In welchem Land möchten Sie die App nutzen?',
        description: 'Hinweis: Die Auswahl kann nachträglich nicht mehr geändert werden.',
        confirmButtonText: 'Bestätigen',
        saveErrorTitle: 'Speichern fehlgeschlagen',
        saveErrorMessage:
          'Das ausgewählte Land konnte nicht gespeichert werden. Bitte versuchen sie es später erneut.',
        refetchErrorTitle: 'Laden fehlgeschlagen',
        refetchErrorMessage:
          'Erforderliche Daten konnten nicht geladen werden. Bitte versuchen Sie es später erneut.',
        restartTitle: 'Information',
        restartMessage:
          'Sie haben {{country}} ausgewählt. Um mit diesem Land fortzufahren, ist ein Neustart der App erforderlich.',
        restartConfirmText: 'OK',
      },
    },
  },
};
