import { type RefObject, useLayoutEffect, useState } from 'react';
import type { View } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';

const DEFAULT_COLUMN_WIDTH = 150;

interface TableLayoutOptions {
  container: RefObject<View | null>;
  header: readonly unknown[];
  body: readonly (readonly unknown[])[];
  /** Points, or a share of the container such as "50%". */
  minColumnWidth?: unknown;
  /** As the container last reported it. */
  containerWidth: number;
}

/** NaN for a text that is no width: it is less than nothing, and so no limit. */
function readMinimum(setting: unknown, available: number): number {
  if (typeof setting === 'string' && setting.includes('%')) {
    const share = Number.parseFloat(setting);
    return Number.isNaN(share) ? DEFAULT_COLUMN_WIDTH : (share / 100) * available;
  }
  const width = Number(setting ?? 0);
  return width === 0 ? DEFAULT_COLUMN_WIDTH : width;
}

/** The columns share the container, or keep their least width where the table is then wider than it. */
export function useTableLayout({
  container,
  header,
  body,
  minColumnWidth,
  containerWidth,
}: TableLayoutOptions) {
  const [layout, setLayout] = useState({ tableWidth: 0, cellWidth: 0 });
  const columnCount = header.length || Math.max(0, ...body.map((row) => row.length));

  useLayoutEffect(() => {
    const element = container.current;
    if (!element || columnCount === 0) return;
    // A browser knows the width before it draws; a phone tells it after.
    const available = isWeb()
      ? (element as unknown as { offsetWidth: number }).offsetWidth
      : containerWidth;
    const minimum = readMinimum(minColumnWidth, available);
    const evenWidth = available / columnCount;
    setLayout(
      evenWidth < minimum
        ? { tableWidth: minimum * columnCount, cellWidth: minimum }
        : { tableWidth: available, cellWidth: evenWidth },
    );
  }, [container, columnCount, minColumnWidth, containerWidth]);

  return layout;
}
