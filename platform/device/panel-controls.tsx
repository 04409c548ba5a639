/*
 * Offers the building blocks of a control panel, as plain HTML with inline styles. `Choice` and
 * `Switch` hold no state: they show the value they are given and report a change, so the parent
 * has to pass the new value back. `TextActions` alone keeps state, its text and the last problem,
 * and hands its wrapped actions to `Buttons`.
 */
import { type CSSProperties, type ReactNode, useState } from 'react';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section style={styles.section}>
      <h2 style={styles.heading}>{title}</h2>
      {children}
    </section>
  );
}

interface ChoiceProps<T extends string> {
  label: string;
  value: T;
  options: readonly T[];
  onChange(value: T): void;
}

/**
 * The cast holds because the select offers nothing but `options`. Each option's text is its value
 * and its key at once, so options must not repeat.
 */
export function Choice<T extends string>({ label, value, options, onChange }: ChoiceProps<T>) {
  return (
    <label style={styles.row}>
      {label}
      <select
        style={styles.input}
        value={value}
        onChange={(event) => onChange(event.target.value as T)}
      >
        {options.map((option) => (
          <option key={option}>{option}</option>
        ))}
      </select>
    </label>
  );
}

interface SwitchProps {
  label: string;
  value: boolean;
  onChange(value: boolean): void;
}

export function Switch({ label, value, onChange }: SwitchProps) {
  return (
    <label style={styles.row}>
      {label}
      <input type="checkbox" checked={value} onChange={(event) => onChange(event.target.checked)} />
    </label>
  );
}

interface TextActionsProps {
  label: string;
  initial?: string;
  /** A button each; what a press does with the text may throw, and the message is shown. */
  actions: Record<string, (text: string) => void>;
}

/**
 * `initial` counts only at the first rendering. Later values leave the text alone, so what is
 * being typed survives when the parent renders again; a new `key` would start afresh.
 */
export function TextActions({ label, initial = '', actions }: TextActionsProps) {
  const [text, setText] = useState(initial);
  const [problem, setProblem] = useState('');
  const run = (action: (value: string) => void) => {
    // Catches what an action throws at once; a promise that it returns is not awaited.
    try {
      action(text);
      // Reached only after success, so an old message stays until a press works.
      setProblem('');
    } catch (error) {
      setProblem(String(error));
    }
  };
  return (
    <>
      <textarea
        aria-label={label}
        placeholder={label}
        rows={initial ? 4 : 1}
        style={styles.area}
        value={text}
        onChange={(event) => setText(event.target.value)}
      />
      <Buttons
        actions={Object.fromEntries(
          Object.entries(actions).map(([name, action]) => [name, () => run(action)]),
        )}
      />
      {problem && <p style={styles.problem}>{problem}</p>}
    </>
  );
}

/**
 * A name is both caption and key. A press hands its click event to the action, which is why
 * `TextActions` wraps its own: they expect the text as their first argument.
 */
export function Buttons({ actions }: { actions: Record<string, () => void> }) {
  return (
    <div style={styles.buttons}>
      {Object.entries(actions).map(([name, action]) => (
        <button key={name} type="button" style={styles.button} onClick={action}>
          {name}
        </button>
      ))}
    </div>
  );
}

const styles: Record<string, CSSProperties> = {
  section: { borderTop: '1px solid #d8d4cc', padding: '12px 0' },
  heading: { fontSize: 13, margin: '0 0 8px' },
  row: {
    alignItems: 'center',
    display: 'flex',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 28,
  },
  input: { font: 'inherit', padding: 4 },
  area: { boxSizing: 'border-box', font: '12px monospace', padding: 6, width: '100%' },
  buttons: { display: 'flex', flexWrap: 'wrap', gap: 6, margin: '6px 0 10px' },
  button: { font: 'inherit', padding: '4px 8px' },
  problem: { color: '#a3261b', margin: 0 },
};
