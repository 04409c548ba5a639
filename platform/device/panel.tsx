/*
 * Draws controls for the simulated phone that runs in another window, and lists what the app asked
 * of it. Each rendering looks up that window's `device` and reads its state afresh; a timer
 * repeats this, so changes made by the app show as well. Changes from here go through the device's
 * own methods. Only the text fields keep something of their own, so they don't follow later
 * changes of the state.
 */
import { useEffect, useReducer } from 'react';
import { createRoot } from 'react-dom/client';
import { Buttons, Choice, Section, Switch, TextActions } from '../device/panel-controls';
import type { Call, DeviceState, Message, Permission, Status } from './simulated-device';

const STATUSES: Status[] = [
  'undetermined',
  'granted',
  'limited',
  'denied',
  'blocked',
  'unavailable',
];
/**
 * Each name is also a key of the device's state: the panel reads `state[name]` and sets the parsed
 * text under the same name.
 */
const SIGN_INS = ['apple', 'google', 'facebook'] as const;
const REFRESH_MS = 300;
const PANEL_STYLE = {
  background: '#fff',
  borderRadius: 12,
  font: '13px system-ui, sans-serif',
  padding: '0 16px',
};

const EXAMPLE_PUSH: Message = {
  notification: { title: 'Frisch gebacken', body: 'Heute doppelte Punkte.' },
  data: {},
  messageId: 'panel-1',
};

/**
 * A call of `setBadgeCount` in 'notifications' with the argument 3 becomes
 * 'notifications.setBadgeCount 3'. The cut at 400 characters keeps a large argument from filling
 * the list.
 */
const toLine = ({ service, name, args }: Call) =>
  `${service}.${name} ${args.map((value) => JSON.stringify(value)).join(', ')}`.slice(0, 400);

function Panel({ getWindow }: { getWindow: () => Window | null }) {
  // Nobody reads the count: raising it is what makes React render again.
  const [, refresh] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    // The app may restart at any time and then has a new device object.
    const timer = setInterval(refresh, REFRESH_MS);
    // Without this the timer would go on after the panel is gone.
    return () => clearInterval(timer);
  }, []);

  const device = (getWindow() as typeof globalThis | null)?.device;
  // Nothing is drawn while the window or its device isn't there; a later tick tries again. The
  // hooks have to stay above this return, since React needs the same ones at each rendering.
  if (!device) return null;
  const { state } = device;
  // Renders at once: a controlled select or checkbox would otherwise fall back to its old value
  // until the next tick.
  const set = (change: Partial<DeviceState>) => {
    device.set(change);
    refresh();
  };
  // The choice of a system sets `osVersion` in the same change, so that iOS is never paired with
  // Android's '34'. A changed permission is passed together with all the others, as one complete
  // object.
  return (
    <div style={PANEL_STYLE}>
      <Section title="Phone">
        <Choice
          label="System (restart to see all of it)"
          value={state.os}
          options={['android', 'ios']}
          onChange={(os) => set({ os, osVersion: os === 'ios' ? '17.5' : '34' })}
        />
        <Switch label="Online" value={state.online} onChange={(online) => set({ online })} />
        <Switch
          label="Location services"
          value={state.locationServices}
          onChange={(locationServices) => set({ locationServices })}
        />
        <Switch
          label="Script update waiting"
          value={state.update}
          onChange={(update) => set({ update })}
        />
        <Buttons
          actions={{
            // Wrapped, as are the others here, so that the click event doesn't reach the device as
            // an argument.
            Back: () => device.back(),
            'To background': () => device.appState('background'),
            'To front': () => device.appState('active'),
            Keyboard: () => device.keyboard(300),
            'No keyboard': () => device.keyboard(0),
            'Restart the app': () => getWindow()?.location.reload(),
          }}
        />
      </Section>
      <Section title="Permissions">
        {(Object.keys(state.permissions) as Permission[]).map((name) => (
          <Choice
            key={name}
            label={name}
            value={state.permissions[name]}
            options={STATUSES}
            onChange={(status) => set({ permissions: { ...state.permissions, [name]: status } })}
          />
        ))}
        <Switch
          label="The member refuses when asked"
          value={Object.keys(state.answers).length > 0}
          onChange={(refuses) => {
            // On gives each permission the answer 'blocked'; off leaves an empty object. The
            // switch shows as on as soon as there is one answer, whatever it says.
            const names = Object.keys(state.permissions);
            const answers = refuses ? names.map((name) => [name, 'blocked']) : [];
            set({ answers: Object.fromEntries(answers) });
          }}
        />
      </Section>
      <Section title="Push message">
        <TextActions
          label="Message"
          initial={JSON.stringify(EXAMPLE_PUSH, null, 1)}
          actions={{
            // Malformed JSON throws before the device hears of it, and `TextActions` shows the
            // message. An empty field fails here as well, but for the next start it is checked
            // first and takes the waiting message back.
            Arrives: (text) => device.push(JSON.parse(text)),
            'Is tapped': (text) => device.push(JSON.parse(text), 'tapped'),
            'At the next start': (text) =>
              set({ initialPush: text ? JSON.parse(text) : undefined }),
          }}
        />
      </Section>
      <Section title="Link and code">
        <TextActions
          label="Address"
          actions={{
            Open: device.link,
            'At the next start': (text) => set({ initialLink: text || undefined }),
          }}
        />
        <TextActions label="Code in front of the camera" actions={{ Scan: device.scan }} />
      </Section>
      <Section title="Answers of other apps">
        <Choice
          label="Share sheet"
          value={state.share}
          options={['done', 'dismissed']}
          onChange={(share) => set({ share })}
        />
        {SIGN_INS.map((name) => (
          <TextActions
            key={name}
            label={name}
            initial={JSON.stringify(state[name])}
            actions={{ [`Use for ${name}`]: (text) => set({ [name]: JSON.parse(text) }) }}
          />
        ))}
      </Section>
      <Section title="What the app asked of the phone">
        <pre style={{ overflowWrap: 'anywhere', whiteSpace: 'pre-wrap' }}>
          {device.calls.map(toLine).reverse().join('\n')}
        </pre>
      </Section>
    </div>
  );
}

/** Draws the controls of the simulated phone in the given window into an element of this page. */
export function openPanel(container: HTMLElement, getWindow: () => Window | null) {
  // Call it once for each container, because every call creates a new React root. The window comes
  // as a function, so that it may appear or be replaced after this.
  createRoot(container).render(<Panel getWindow={getWindow} />);
}
