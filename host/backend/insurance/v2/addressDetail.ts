/*
 * Answers with one level of a Vietnamese address at a time: provinces, the districts of a province
 * or the wards of a district. The type picks the level and parentId names the place above it.
 */
import { sample } from '@host/sample';
import type { Areas, AreasRequest } from '@/insurance/add-ons/people/cancer-care/useAreas';

/** The districts of each province, with their wards. An island far out has none. */
const provinces: Record<string, Record<string, string[]>> = {
  'Hà Nội': {
    'Quận Ba Đình': ['Phường Điện Biên', 'Phường Kim Mã', 'Phường Quán Thánh'],
    'Quận Hoàn Kiếm': ['Phường Hàng Bạc', 'Phường Hàng Trống', 'Phường Tràng Tiền'],
  },
  'TP Hồ Chí Minh': {
    'Quận 1': ['Phường Bến Nghé', 'Phường Bến Thành', 'Phường Đa Kao'],
    'Quận 3': ['Phường 4', 'Phường Võ Thị Sáu'],
  },
  'Đà Nẵng': {
    'Quận Hải Châu': ['Phường Hải Châu 1', 'Phường Thạch Thang'],
    'Huyện Hoàng Sa': [],
  },
};

/**
 * A request for wards names only the district, so the districts of all provinces are merged here.
 * Their names must be unique, or a later one would replace an earlier.
 */
const districts = Object.assign({}, ...Object.values(provinces)) as Record<string, string[]>;

export default sample<{ data: AreasRequest; answer: Areas }>(
  ({ data: { type, parentId = '' } }) => {
    // All three lists are built before type picks one, so an unknown or absent parent must give an
    // empty list rather than throw.
    const names = {
      PROVINCE: Object.keys(provinces),
      CITY: Object.keys(provinces[parentId] ?? {}),
      SUBDISTRICT: districts[parentId] ?? [],
    }[type];
    return { addressOptions: names.map((name) => ({ value: name, label: name })) };
  },
);
