export { AppDownloadHeader } from "./AppDownloadHeader";
