import { host } from '@host/testing/host';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type FeatureControlProps, withFeatureControl } from './withFeatureControl';

const Tab = withFeatureControl('explore-tab')(
  ({ featureControl, title }: FeatureControlProps & { title: string }) => (
    <Text>{`${title}: ${JSON.stringify(featureControl)}`}</Text>
  ),
);

test.each([
  [{ enabled: true }, { 'explore-tab': { enabled: true } }],
  [{ enabled: false, properties: { group: [] } }, {}],
  [null, {}],
  [new Error('No connection'), {}],
])('the answer %j gives the component %j', async (answer, featureControl) => {
  host.modules.QVNFeatureControl.getFeature = async (name) => {
    if (answer instanceof Error) throw answer;
    return name === 'explore-tab' ? answer : { enabled: true };
  };
  render(<Tab title="Explore" />);
  screen.getByText('Explore: {}');
  await act(async () => {});
  screen.getByText(`Explore: ${JSON.stringify(featureControl)}`);
});
