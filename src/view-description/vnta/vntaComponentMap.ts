/*
 * Wraps six components in `withExtraStyle`, so that a description's `extraStyle` can restyle them,
 * and hands them to `createComponentMap` together with the app's own map. Image and the two lists
 * have versions of their own here; the other three wrap the app's components.
 */
import { createComponentMap } from '@/platform/viewDescription/createComponentMap';
import { AppComponentMap, onLinkPress } from '../appComponentMap';
import { preset } from '../preset';
import { withExtraStyle } from './withExtraStyle';

/**
 * `withExtraStyle` passes on only the parts named here, so a part missing from this list never
 * reaches the lists, even if a look styles it.
 */
const listParts = ['container', 'row', 'bulletText', 'pointContainer', 'text'];

/** Their margins come from styles alone. */
const ofLists = { ...onLinkPress, marginLeft: undefined, marginRight: undefined };

/** The components of descriptions inside the host's own screens: six of them take the host's look. */
export const vntaComponentMap = createComponentMap(
  {
    // The `require` sits inside the function, so this entry doesn't load the module until it is
    // called.
    Image: () => withExtraStyle('Image', ['container'], require('./VntaImage').VntaImage),
    OrderedList: () =>
      withExtraStyle(
        'OrderedList',
        listParts,
        preset(require('./VntaNumberedList').default, ofLists),
      ),
    Paragraph: () => withExtraStyle('Paragraph', ['container', 'text'], AppComponentMap.Paragraph),
    Title: () => withExtraStyle('Title', ['container'], AppComponentMap.Title),
    UnorderedList: () =>
      withExtraStyle(
        'UnorderedList',
        listParts,
        preset(require('./VntaBulletList').default, ofLists),
      ),
    VerticalContainer: () =>
      withExtraStyle('VerticalContainer', ['container'], AppComponentMap.VerticalContainer),
  },
  AppComponentMap,
);
