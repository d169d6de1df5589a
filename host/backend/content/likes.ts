export interface LikeRequest {
  contentId: string;
}

export interface LikeMemory {
  /** The articles that the reader likes. */
  likedIds: string[];
}

/** One is liked from the start. */
export const getLikedIds = ({ likedIds = ['2101'] }: Partial<LikeMemory>) => likedIds;
