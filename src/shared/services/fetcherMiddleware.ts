import type { Middleware } from 'redux';
import { thunk } from 'redux-thunk';
import { createFetcherMiddleware } from '@/platform/requests/createFetcherMiddleware';
import { BookmarkService } from './clients/BookmarkService';
import { CustomUrlService } from './clients/CustomUrlService';
import { contentService } from './clients/contentService';
import { localeService } from './clients/localeService';
import { TripService } from './clients/TripService';
import { userService } from './clients/userService';
import { vacationService } from './clients/vacationService';

/** Gives the actions of every store the clients that all roots share. */
export const fetcherMiddleware = createFetcherMiddleware({
  bookmarkService: (name) => new BookmarkService(name),
  customUrlService: (name) => new CustomUrlService(name),
  stdBookingService: (name) => new TripService(name),
  localeService: () => localeService,
  contentService: () => contentService,
  userService: () => userService,
  vacationService: () => vacationService,
});

export const baseMiddlewares: Middleware[] = [thunk, fetcherMiddleware];
