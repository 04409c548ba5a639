/*
 * Checks which picture stands for a post in a list and which ones can be paged through, for posts
 * with no, one or three parts and for one without attachments.
 */
import { getFirstPicture, getSlides } from './postRecord';
import type { Post } from './types';

const media = (src: string) => ({ image: { src } });
/**
 * A part's type doubles as its picture's address, so an expected value tells which part was
 * chosen.
 */
const post = (...types: string[]): Post => ({
  id: '1',
  created_time: '2026-01-01',
  attachments: {
    data: [
      {
        media: media('whole'),
        subattachments: { data: types.map((type) => ({ type, media: media(type) })) },
      },
    ],
  },
});

test.each([
  [post(), 'whole', []],
  [post('photo'), 'photo', []],
  [post('video', 'photo', 'share'), 'video', ['photo', 'share']],
  [{ id: '1', created_time: '2026-01-01' }, undefined, []],
])('%j shows %p in the list and the pages %j', (given, picture, slides) => {
  expect(getFirstPicture(given)).toBe(picture);
  expect(getSlides(given)).toEqual(slides);
});
