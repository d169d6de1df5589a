import { answerFromSamples } from '@host/testing/answerFromSamples';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type ContactOption, ContactUsMain } from './ContactUsMain';

const chat = 'cx_contactus_vip_chat_title';
const call = 'cx_contactus_vip_other_option_call_title';
const button = 'cx_pif_contact_us_cta_button_text';
const page = { storefront: 'cx', pageName: 'help-notices' };
const pages = { ...page, pageNameVIP: 'help-chat' };

/** Draws an option as its text key and its margin. */
const renderButton = ({ title, customStyle, handlePress }: ContactOption) => (
  <Text onPress={handlePress}>{`${title} ${JSON.stringify(customStyle ?? '')}`}</Text>
);

test.each`
  isPriority | props    | failing                     | merchandising     | options
  ${false}   | ${pages} | ${{}}                       | ${'help-notices'} | ${[]}
  ${false}   | ${page}  | ${{}}                       | ${undefined}      | ${[button]}
  ${false}   | ${pages} | ${{ '/page/content': 500 }} | ${undefined}      | ${[button]}
  ${true}    | ${pages} | ${{}}                       | ${'help-chat'}    | ${[`${call} {"marginTop":-16}`]}
  ${true}    | ${page}  | ${{}}                       | ${undefined}      | ${[`${chat} ""`, `${call} {"marginTop":0}`]}
`(
  'priority: $isPriority, with $props and $failing failing: $merchandising, $options',
  async ({ isPriority, props, failing, merchandising, options }) => {
    answerFromSamples('', failing);
    const onPressButton = jest.fn();
    render(
      <ContactUsMain
        isQuorvantaPriority={isPriority}
        merchandisingCTAData={{ isEnabled: true, props }}
        buttonTextSmartKey={button}
        onPressButton={onPressButton}
        renderButton={renderButton}
      />,
    );
    await waitFor(() => {
      const [view] = screen.UNSAFE_root.findAll(
        ({ type, props }) => typeof type === 'string' && props.category,
      );
      expect(view?.props.category.pageName).toBe(merchandising);
    });
    const shown = screen.queryAllByText(/^cx_(?!contactus_vip_title)/);
    expect(shown.map(({ props }) => props.children)).toEqual(options);
    if (merchandising) return;
    fireEvent.press(shown[0]);
    expect(onPressButton).toHaveBeenCalledTimes(1);
  },
);
