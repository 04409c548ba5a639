/** The app's own data, as the build knows them. What phones tell of the installed app is in ./info. */
export interface Identity {
  name: string;
  /** Links that begin with it open the app. */
  scheme: string;
  applicationId: string;
  version: string;
  buildNumber: number;
}

let identity: Identity = {
  name: 'App',
  scheme: 'app',
  applicationId: 'example.app',
  version: '1.0.0',
  buildNumber: 1,
};

/** Called once, before anything else of the app runs. */
export const setIdentity = (given: Identity): void => {
  identity = given;
};

export const getIdentity = (): Identity => identity;
