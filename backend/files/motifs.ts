/*
 * Gathers the drawing functions of the motif files in one table, so that a picture can be chosen
 * by its name. The table holds the functions and not finished drawings; a motif's SVG is made when
 * its entry is called.
 */
import { plait, pretzel, roll, rye, walnut } from '~/backend/files/motifs/breads';
import { cocoa, espresso, iced, melange } from '~/backend/files/motifs/drinks';
import {
  bag,
  basket,
  breakfast,
  cheese,
  honey,
  jam,
  sourdough,
  wheat,
} from '~/backend/files/motifs/pantry';
import {
  cinnamon,
  croissant,
  doughnut,
  gingerbread,
  pastry,
  sandwich,
  strudel,
} from '~/backend/files/motifs/pastries';
import { anna, baker, petra } from '~/backend/files/motifs/people';
import { oven, shopfront, terrace } from '~/backend/files/motifs/rooms';
import {
  balloon,
  coins,
  crown,
  gift,
  letter,
  mixer,
  party,
  receipt,
  rolling,
} from '~/backend/files/motifs/things';

/** Everything that a picture can show, by name. */
export const motifs = {
  anna,
  bag,
  baker,
  balloon,
  basket,
  breakfast,
  cheese,
  cinnamon,
  cocoa,
  coins,
  croissant,
  crown,
  doughnut,
  espresso,
  gift,
  gingerbread,
  honey,
  iced,
  jam,
  letter,
  melange,
  mixer,
  oven,
  party,
  pastry,
  petra,
  plait,
  pretzel,
  receipt,
  roll,
  rolling,
  rye,
  sandwich,
  shopfront,
  sourdough,
  strudel,
  terrace,
  walnut,
  wheat,
};

/**
 * Taken from the keys of the table: a motif added there becomes a valid name at once, and one
 * removed makes its uses fail to compile.
 */
export type Motif = keyof typeof motifs;
