/*
 * Tells which of the example's pictures a client still has. Each listed path is read from the
 * working directory and its SHA-1 compared with the recorded beginning. The tests expect all of
 * them in the example and none in a client's app, so a changed picture of the example needs a new
 * hash here.
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';

/**
 * The pictures that show the example's name or colours, with the beginning of their SHA-1. A client who
 * wants to keep one takes its line out.
 */
const PICTURES: Record<string, string> = {
  'config/native/adaptive-icon.png': '9273ad52ec56',
  'config/native/favicon.png': 'd8819d2e7ca6',
  'config/native/icon.png': 'e0e49b4d29a6',
  'config/native/notification-icon.png': 'ccb4d481f3dc',
  'public/splash-icon.png': 'cae5aa3ec703',
  'extensions/marivo.auth/app/assets/images/wendrik_logo.png': 'f6211f04fe90',
  'extensions/marivo.auth/app/assets/images/wendrik_logo@2x.png': 'f69b1d4a88d6',
  'extensions/marivo.auth/app/assets/images/wendrik_logo@3x.png': '2da45d1a43c4',
  'extensions/marivo.invoice/app/assets/invoice-tutorial-01.png': 'bd5f1b2308fb',
  'extensions/marivo.invoice/app/assets/invoice-tutorial-02.png': '225b74a14980',
  'extensions/marivo.invoice/app/assets/invoice-tutorial-03.png': 'f765a418056c',
  'extensions/trellik.application/app/assets/images/pin-dark.png': 'f4332bbc2c50',
  'extensions/trellik.application/app/assets/images/pin-dark@2x.png': 'cf4a93d53425',
  'extensions/trellik.application/app/assets/images/pin-dark@3x.png': '7ab0bdf8e7d0',
  'extensions/trellik.application/app/assets/images/pin-light.png': 'd8641ec4ad99',
  'extensions/trellik.application/app/assets/images/pin-light@2x.png': '4863a406ca55',
  'extensions/trellik.application/app/assets/images/pin-light@3x.png': 'dac1c4ff69ba',
};

/**
 * A missing file counts as replaced; asking for it first keeps readFileSync from throwing. Twelve
 * of the 40 hex digits are compared.
 */
const isUnchanged = ([file, hash]: [string, string]) =>
  existsSync(file) && createHash('sha1').update(readFileSync(file)).digest('hex').startsWith(hash);

/**
 * Keeps the order of PICTURES, which lets a test compare the result directly with examplePictures.
 */
export const findExamplePictures = (): string[] =>
  Object.entries(PICTURES)
    .filter(isUnchanged)
    .map(([file]) => file);

export const examplePictures = Object.keys(PICTURES);
