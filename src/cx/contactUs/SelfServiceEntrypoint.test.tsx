import { answerRequests } from '@host/testing/backend';
import { callsTo } from '@host/testing/host';
import { settleQueries } from '@host/testing/settleQueries';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type PropsWithChildren, useContext } from 'react';
import {
  type MinimizedCall,
  MinimizedCallContext,
  MinimizedCallProvider,
} from '@/cx/call/MinimizedCallContext';
import {
  SelfServiceEntryPointProvider,
  useSelfServiceEntryPointProvider,
} from './SelfServiceEntryPointProvider';
import { SelfServiceEntrypoint } from './SelfServiceEntrypoint';

const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
afterEach(() => client.clear());

let call: MinimizedCall;

function Phone() {
  call = useContext(MinimizedCallContext);
  return null;
}

test('opens the booking, during a call only once the customer has ended it', async () => {
  answerRequests({ status: 500 });
  const handleTrackSelfServiceEntryPoint = jest.fn();
  render(
    <QueryClientProvider client={client}>
      <MinimizedCallProvider>
        <Phone />
        <SelfServiceEntrypoint
          bookingId={123}
          itineraryId="456"
          handleTrackSelfServiceEntryPoint={handleTrackSelfServiceEntryPoint}
        />
      </MinimizedCallProvider>
    </QueryClientProvider>,
  );
  expect(screen.queryByRole('button')).toBeNull();
  await settleQueries(client);
  // Without its illustration, which didn't come.
  expect(screen.queryByTestId('image-self-service-entrypoint-illustration')).toBeNull();

  act(() => call.dispatch({ ongoingCall: true }));
  fireEvent.press(screen.getByRole('button'));
  expect(handleTrackSelfServiceEntryPoint).not.toHaveBeenCalled();
  expect(call.state.showLeaveConfirmationPage).toBe(true);

  await act(async () => call.state.leaveConfirmationCallback?.());
  expect(handleTrackSelfServiceEntryPoint).toHaveBeenCalledWith('selfService');
  expect(callsTo('QVNDeeplink', 'openURL').flat()).toContain(
    'quorvanta://item/details/123?id=456&openManageBookingTray=true&funnel_source=contact-us-page&checkCache=true',
  );
});

test.each`
  answer                                           | productTypes
  ${{ status: 200, data: { result: ['FLIGHT'] } }} | ${['FLIGHT']}
  ${{ status: 200, data: { result: 'FLIGHT' } }}   | ${[]}
  ${{ status: 500 }}                               | ${[]}
`('$answer offers self-service for $productTypes', async ({ answer, productTypes }) => {
  answerRequests(answer);
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <SelfServiceEntryPointProvider>{children}</SelfServiceEntryPointProvider>
    </QueryClientProvider>
  );
  const { result } = renderHook(useSelfServiceEntryPointProvider, { wrapper });
  await settleQueries(client);
  expect(result.current).toEqual(productTypes);
});
