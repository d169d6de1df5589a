/*
 * Offers the same four texts in English, Thai and Vietnamese, and picks the set for the language
 * that is current.
 */
import { getLanguage } from '@/localisation/i18nFacade';

/** Texts of the lengths that controls meet, in scripts that need more room than English. */
const texts = {
  en: {
    word: 'Continue',
    title: 'Travel insurance',
    line: 'Your flight to Singapore was moved to 14:25',
    paragraph:
      'We have received your request. Your refund reaches your bank account within 14 days; some banks need a few days more.',
  },
  th: {
    word: 'ดำเนินการต่อ',
    title: 'ประกันการเดินทางระหว่างประเทศ',
    line: 'เที่ยวบินไปสิงคโปร์ของคุณเปลี่ยนเวลาเป็น 14:25 น.',
    paragraph:
      'เราได้รับคำขอของคุณแล้ว เงินคืนจะเข้าบัญชีธนาคารของคุณภายใน 14 วัน บางธนาคารอาจใช้เวลาเพิ่มอีกสองสามวัน',
  },
  vi: {
    word: 'Tiếp tục',
    title: 'Bảo hiểm du lịch quốc tế',
    line: 'Chuyến bay đến Singapore của bạn đã đổi sang 14:25',
    paragraph:
      'Chúng tôi đã nhận được yêu cầu của bạn. Tiền hoàn sẽ về tài khoản ngân hàng trong vòng 14 ngày; một số ngân hàng cần thêm vài ngày.',
  },
};

/**
 * Reads the language at each call, so call it while rendering rather than once at load. The cast
 * only quiets the type check; a language without a set, such as 'id', gives undefined and falls
 * back to English.
 */
export const sampleTexts = () => texts[getLanguage() as keyof typeof texts] ?? texts.en;
