/*
 * Asks for the birthday and gender of the insured person, and sends a message to confirm before
 * going on. The 'no-plans' customer gets no questions, but the message is still part of the
 * answer.
 */
import { sample } from '@host/sample';
import type { ProductFormData } from '@/insurance/product-form/productFormActions';
import { askBirthday, askChoice } from '../../lifeQuestions';

export default sample<{ answer: ProductFormData }>(({ customer }) => ({
  components:
    customer === 'no-plans'
      ? []
      : [
          askBirthday('Ngày sinh của người được bảo hiểm'),
          askChoice('gender', 'Giới tính', { FEMALE: 'Nữ', MALE: 'Nam' }),
        ],
  modalMessage: {
    modalTitle: 'Trước khi tiếp tục',
    message: [
      'Người được bảo hiểm chưa từng được chẩn đoán mắc ung thư.',
      'Thông tin sai có thể khiến hợp đồng mất hiệu lực.',
    ],
    modalButtonText: 'Tôi xác nhận',
  },
}));
