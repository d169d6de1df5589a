import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { R } from '@/kits/znk';
import type { NodeProps, ViewDescriptionNode } from '@/platform/viewDescription/types';
import { ViewDescription } from '@/platform/viewDescription/ViewDescription';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import { entriesOf } from './recordsOf';
import { useTableLayout } from './useTableLayout';

type TablePart = 'container' | 'mobileTable' | 'row' | 'col' | 'column' | 'mobileCell';

interface TableProps extends NodeProps<TablePart> {
  header?: ViewDescriptionNode[] | null;
  body?: ViewDescriptionNode[][] | null;
}

/** Cells of any content in columns of one width. A wide table scrolls sideways. */
function Table({ header, body, style }: TableProps) {
  // An empty cell keeps its place in its row.
  const headerCells = Array.isArray(header) ? header : [];
  const rows = entriesOf(body).filter((cells) => Array.isArray(cells));
  const container = useRef<View>(null);
  const [containerWidth, setContainerWidth] = useState(0);
  const { tableWidth, cellWidth } = useTableLayout({
    container,
    header: headerCells,
    body: rows,
    minColumnWidth: style.column?.width,
    containerWidth,
  });

  const drawCells = (cells: ViewDescriptionNode[], role: 'columnheader' | 'cell') =>
    cells.map((cell, index) => (
      <View
        key={flatListKeyExtractor(cell, index)}
        role={role}
        // The cells of a short row don't grow into what it leaves empty.
        style={[style.mobileCell, { width: cellWidth, maxWidth: cellWidth }]}
      >
        <ViewDescription data={cell} onTrack={null} />
      </View>
    ));
  return (
    <View
      ref={container}
      style={style.container}
      onLayout={({ nativeEvent }) => setContainerWidth(nativeEvent.layout.width)}
    >
      <ScrollView horizontal keyboardShouldPersistTaps="handled">
        <View role="table" style={[style.mobileTable, { width: tableWidth }]}>
          <View role="row" style={style.row}>
            {drawCells(headerCells, 'columnheader')}
          </View>
          <View role="rowgroup" style={style.col}>
            {rows.map((cells, index) => (
              <View
                key={`Row-${flatListKeyExtractor(cells[0], index)}`}
                role="row"
                style={style.row}
              >
                {drawCells(cells, 'cell')}
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const { VIEW } = withStyleProvider;

const styleTypes = {
  container: VIEW,
  mobileTable: VIEW,
  row: VIEW,
  col: VIEW,
  column: VIEW,
  mobileCell: VIEW,
};

const defaultStyles = StyleSheet.create({
  container: { width: '100%', overflowX: 'auto' } as ViewStyle,
  mobileTable: { minWidth: '100%', borderRadius: R.border.radius.default, overflow: 'hidden' },
  // Not `flex`: the rows would then be of one height, whatever they hold.
  row: { flexGrow: 1, alignSelf: 'stretch', flexDirection: 'row' },
  col: { flexGrow: 1, alignSelf: 'stretch', flexDirection: 'column' },
  column: {},
  mobileCell: { flex: 1 },
});

export default withStyleProvider({ styleTypes, defaultStyles })(Table);
