/** Behind the address of a film in the school's cloud storage it gives a still of the film. */
export const POSTER_IMAGE_SUFFIX = "?x-oss-process=video/snapshot,t_1000,f_jpg,m_fast,ar_auto";
