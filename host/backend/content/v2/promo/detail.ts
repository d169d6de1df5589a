import { sample } from '@host/sample';
import type { PromoDetailAnswer } from '@/promo/detail/promoDetail';
import { describeHeader, describePromotion, describeSale, saleTabs } from '../../promotionPage';
import { listPromotions } from '../../promotions';

interface PromoDetail {
  data: { url: string };
  answer: PromoDetailAnswer;
}

const SALE = 'year-end';

const buttonStyle = { backgroundColor: '#0194F3', iconColor: '#FFFFFF', showShadow: true };

export default sample<PromoDetail>(({ data }) => {
  const [, id] = /\/([^/?#]+)(?:[?#].*)?$/.exec(data.url) ?? [];
  const promotion = listPromotions().find((one) => one.id === id);
  if (!promotion) return { status: 'NOT_FOUND' };

  const { title, product, imageUrl, startTime, endTime, minTransaction } = promotion;
  const isSale = id === SALE;
  return {
    status: 'FOUND',
    viewDescription: [
      describeHeader(promotion),
      isSale ? describeSale(promotion) : describePromotion(promotion),
    ],
    pageData: {
      promoId: id,
      promoDetailTitle: title,
      promoEntity: { promoId: id, productType: product },
      headerContainerId: 'header',
      navigation: isSale ? { items: saleTabs } : undefined,
      backToTopButton: isSale ? { style: buttonStyle } : undefined,
      shareButton: { style: buttonStyle, url: `quorvanta://promo/${id}`, description: title },
      socialThumbnailImage: imageUrl,
      startTime,
      endTime,
      minTransaction,
    },
  };
});
