import { appResources } from '@/kits/znk/theme/appResources';
import { scriptLiteral } from '@/platform/scriptLiteral';

export const WEBVIEW_LOADING_FINISHED = 'WEBVIEW_LOADING_FINISHED';
export const WEBVIEW_LOADING_FAILED = 'WEBVIEW_LOADING_FAILED';

const CHART_SCRIPT = 'https://cdn-eu.seatsio.net/chart.js';

export interface SeatChartInputs {
  /** The partner's key at the seat-chart service. */
  publicKey: string;
  eventKey: string;
  /** How many seats there are to pick. */
  numberOfPax?: number;
  /** Where they may be. */
  availableCategories?: string[];
}

/** The page that draws the seats of an event. It picks the best ones itself, for the customer to change. */
export function generateSeatPickerHtml({
  publicKey,
  eventKey,
  numberOfPax = 0,
  availableCategories = [],
}: SeatChartInputs): string {
  return `<div id="chart"></div>
<script src="${CHART_SCRIPT}"></script>
<script>
function post(text) { window.ReactNativeWebView.postMessage(text); }
function postSeat(object) { post(JSON.stringify(object)); }
new seatsio.SeatingChart({
  divId: 'chart',
  publicKey: ${scriptLiteral(publicKey)},
  event: ${scriptLiteral(eventKey)},
  numberOfPlacesToSelect: ${numberOfPax || undefined},
  availableCategories: ${scriptLiteral(availableCategories)},
  holdOnSelect: true,
  selectBestAvailable: { number: ${numberOfPax} },
  objectColor: function (object, defaultColor) {
    return object.isSelectable() ? ${scriptLiteral(appResources.color.uiBluePrimary)} : defaultColor;
  },
  objectLabel: function (object) { return object.labels.own; },
  objectTooltip: { confirmSelectionOnMobile: false },
  fitTo: 'widthAndHeight',
  alwaysShowSectionContents: true,
  onBestAvailableSelectionFailed: function () { post('${WEBVIEW_LOADING_FAILED}'); },
  onChartRendered: function (chart) {
    post('${WEBVIEW_LOADING_FINISHED}');
    chart.zoomToSelectedObjects();
  },
  onChartRenderingFailed: function (chart) {
    chart.destroy();
    post('${WEBVIEW_LOADING_FAILED}');
  },
  onObjectSelected: postSeat,
  onObjectDeselected: postSeat,
  showZoomOutButtonOnMobile: false
}).render();
</script>`;
}
