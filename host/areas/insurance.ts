import type { Area } from './Area';
import { addOns } from './insurance/addOns';
import { auto } from './insurance/auto';
import { certificate } from './insurance/certificate';
import { claim } from './insurance/claim';
import { flightDelay } from './insurance/flightDelay';
import { landing } from './insurance/landing';
import { lifeHealth } from './insurance/lifeHealth';
import { myInsurance } from './insurance/myInsurance';
import { planDetail } from './insurance/planDetail';
import { plans } from './insurance/plans';
import { preIssuance } from './insurance/preIssuance';
import { productForm } from './insurance/productForm';
import { property } from './insurance/property';
import { speedy } from './insurance/speedy';
import { telemarketing } from './insurance/telemarketing';
import { travel } from './insurance/travel';

/** One area for each folder of insurance, in the order in which the page lists them. */
export const insurance: Area[] = [
  landing,
  plans,
  planDetail,
  speedy,
  productForm,
  telemarketing,
  flightDelay,
  travel,
  auto,
  property,
  lifeHealth,
  addOns,
  certificate,
  preIssuance,
  myInsurance,
  claim,
];
