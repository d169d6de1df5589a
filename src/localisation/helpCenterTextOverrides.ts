/** English texts that the help center brings itself; the English table wins where both hold a key. */
export const helpCenterTextOverrides = {
  hc_contact_card_title: 'Need a helping hand?',
  cx_helpcenter_contact_us_link_title: 'Couldn’t find your answer?',
  cx_helpcenter_contact_us_link_button: 'Contact Us',
  cx_helpcenter_contact_us_link_sub_title: 'Tap to reach our Customer Service for assistance.',
};
