import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import type { TextKey } from '@/localisation/i18nFacade';

/** What the search calls the parts of a vehicle. */
export const autoTexts = {
  CAR: {
    title: 'ins_auto_form_car_title',
    year: 'ins_auto_form_car_year_label',
    brand: 'ins_auto_form_car_brand_label',
    brandSearch: 'ins_auto_form_car_brand_search_placeholder',
    model: 'ins_auto_form_car_model_label',
    modelSearch: 'ins_auto_form_car_model_search_placeholder',
  },
  MOTORCYCLE: {
    title: 'ins_auto_form_motorcycle_title',
    year: 'ins_auto_form_motorcycle_year_label',
    brand: 'ins_auto_form_motorcycle_brand_label',
    brandSearch: 'ins_auto_form_motorcycle_brand_search_placeholder',
    model: 'ins_auto_form_motorcycle_model_label',
    modelSearch: 'ins_auto_form_motorcycle_model_search_placeholder',
  },
} satisfies Record<AutoSubType, Record<string, TextKey>>;
