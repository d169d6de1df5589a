import { host } from '@host/testing/host';
import type { CompatNavigation } from '@/shared/navigation/types';
import { InsuranceTracking } from './InsuranceTracking';
import { ACTION_CATEGORY, PAGE_NAME } from './insuranceTrackingNames';

class PlanTracking extends InsuranceTracking {
  pageName = PAGE_NAME.INSURANCE_SEARCH_RESULT_PAGE;

  trackLate = this.sender((plan: { day: Date }) =>
    this.trackClick(ACTION_CATEGORY.CARD, { actionLabel: plan.day.toISOString() }),
  );

  trackChosen = this.sender(() =>
    this.trackFunnelStep(
      'LIFE_INSURANCE_SELECTED',
      { segment: { age: 30 }, adjust: { dm_qty: 30, dm_pax: undefined, dm_currency: null } },
      { amount: '1000', currency: 'IDR' },
    ),
  );
}

const getProperties = () =>
  host.events.map((event) => ('properties' in event ? event.properties : {}));

const navigation = (params: Record<string, unknown>) =>
  ({ getParam: (name: string) => params[name] }) as CompatNavigation;

test('a loaded page says where its visitor came from', async () => {
  const { trackLoadSuccess } = new PlanTracking();
  await trackLoadSuccess(navigation({ funnel_source: '', funnel_id: 'F1' }), { searchId: 7 });
  expect(getProperties()).toEqual([
    {
      pageName: 'INSURANCE_SEARCH_RESULT_PAGE',
      visitId: expect.any(String),
      eventSeq: expect.any(Number),
      eventBusinessUnit: 'INSURANCE STANDALONE',
      eventVersion: '1.0.0',
      actionName: 'load',
      actionCategory: 'page',
      nonInteraction: true,
      actionLabel: '{"searchId":7}',
      funnelId: 'F1',
    },
  ]);
});

test('choosing a plan sends two events that belong together', async () => {
  const plan = { planId: 9, planName: 'Gold', price: { amount: '1250.5', currency: 'USD' } };
  await new PlanTracking().trackSelectPlanClick(plan, 'LIFE');
  const [click, result] = getProperties();
  expect(click.actionLabel).toBe(
    '{"plan_name":"Gold","plan_id":"9","price_amount":"1250.5","price_currency":"USD"}',
  );
  expect(result.insurancePlan).toBe('{"type":"LIFE","insuranceFarePerPerson":1250.5}');
  expect(result.eventSeq).toBe(click.eventSeq);
});

test('the partners learn a masked price, also of a guest, and nothing that has no value', async () => {
  host.modules.QVNUserProvider.getUserProfileIdAsync = () => Promise.reject(new Error('A guest'));
  await new PlanTracking().trackChosen();
  const [segment, adjust] = getProperties();
  expect(segment).toMatchObject({ event: 'life_insurance_selected', fb_currency: 'IDR', age: 30 });
  expect(adjust).toMatchObject({ dm_event_name: 'life_insurance_selected', dm_qty: 30 });
  expect(adjust.dm_price).toBe(String(segment._valueToSum));
  expect(adjust.dm_price).not.toMatch(/^100\d$/);
  for (const name of ['dm_profile_id', 'dm_pax', 'dm_currency', 'dm_transaction_id']) {
    expect(adjust).not.toHaveProperty(name);
  }
});

test('an event that can’t be sent stops nobody', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const tracking = new PlanTracking();
  await tracking.trackLate({} as never);
  tracking.pageName = undefined as never;
  await tracking.trackBackButton();
  expect(host.events).toEqual([]);
  expect(warn).toHaveBeenCalledTimes(2);
});
