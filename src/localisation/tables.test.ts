/*
 * Compares the eight translation tables with one another. The key check measures each table
 * against the union of all keys, while the text check takes English as its reference for
 * placeholders and tags.
 */
import type { TranslationTable } from './TranslationTable';
import en from './tables/en';
import id from './tables/id';
import ja from './tables/ja';
import ko from './tables/ko';
import ms from './tables/ms';
import th from './tables/th';
import vi from './tables/vi';
import zh from './tables/zh';

const tables: Record<string, TranslationTable> = { en, id, ja, ko, ms, th, vi, zh };

/** The languages that hold every key that any table holds. */
const complete = ['en', 'id', 'ja', 'ko', 'ms', 'th', 'vi', 'zh'];

/** What the screens pass and English leaves out: a translation may name it. */
const unusedInEnglish: Record<string, string> = {
  vacation_landmark_more_places_subtitle: '{{landmarkName}}',
  vacation_mirabo_character_label_score_description: '{{maxScore}}',
  vacation_mirabo_image_gallery_cta_button_text: '{{geoName}}',
  vacation_mirabo_image_gallery_header_title: '{{geoName}}',
  vacation_mirabo_image_grid_title: '{{geoName}}',
};

/**
 * Sorted, because a translation may need another word order: "<b>{{a}}</b>" gives "</b>", "<b>",
 * "{{a}}". The default covers a key that English lacks.
 */
const placeholdersAndTags = (text = '') => (text.match(/\{\{.*?\}\}|<.*?>/g) ?? []).sort();

test.each(complete)('%s lacks no key', (language) => {
  const keys = new Set(Object.values(tables).flatMap((table) => Object.keys(table)));
  // Comparing with an empty list makes a failure print the missing keys themselves.
  expect([...keys].filter((key) => !Object.hasOwn(tables[language], key))).toEqual([]);
});

test.each(Object.keys(tables))(
  '%s leaves no text empty and keeps the placeholders and tags of English',
  (language) => {
    const broken = Object.entries(tables[language]).filter(([key, text]) => {
      // The tolerated placeholder is dropped from this side only, so the check also fails once
      // English itself names it.
      const found = placeholdersAndTags(text).filter((part) => part !== unusedInEnglish[key]);
      return !text.trim() || found.join() !== placeholdersAndTags(tables.en[key]).join();
    });
    expect(broken).toEqual([]);
  },
);
