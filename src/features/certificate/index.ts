export { CourseCertificateView } from "./CourseCertificateView";
