import { type ReactNode, useState } from 'react';
import { ReadMoreToggle } from '@/insurance/plan-detail/ReadMoreToggle';

interface ReadMoreProps {
  /** What shows on request. Without it there is nothing to press. */
  children?: ReactNode;
  /** Of the toggle. */
  testID?: string;
}

/**
 * The rest of something, and below it the toggle that shows and hides it:
 *
 *     <ReadMore>{more.length > 0 && more.map((field) => <AnswerRow … />)}</ReadMore>
 */
export function ReadMore({ children, testID }: ReadMoreProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (!children) return null;
  return (
    <>
      {isOpen && children}
      <ReadMoreToggle isOpen={isOpen} onToggle={setIsOpen} chevronSize={20} testID={testID} />
    </>
  );
}
