import { useContext } from 'react';
import { KZEditionContext } from './KZEdition';

export const useKZDetails = () => useContext(KZEditionContext).details;
