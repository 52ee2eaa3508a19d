import { observable } from "mobx";
import type { Id } from "../../../../core/beans";
import { makeStore } from "../../../../core/makeStore";
import { YesOrNoEnum } from "../../../../school/common/constants";
import type {
  ExamPlaceBean,
  ExamRoomBean,
  PricedOrderBean,
  SeatBean,
} from "../../../../school/pay/payBeans";

const seatTextOf = (room: ExamRoomBean, { seat_x, seat_y }: SeatBean) =>
  `${room.room_name} • ${seat_x}排${seat_y}列`;

/**
 * Whether and where the learner sits an exam in person. Each room remembers the seat picked in it. The store keeps only
 * ids, since each new price brings new records of the rooms.
 */
export class ExamRoomStore {
  isJoining = false;
  private placeId: Id = 0;
  private readonly roomIds = new Map<Id, Id>();
  private readonly seatIds = new Map<Id, Id>();
  /** The name of the room in which the learner is looking for a seat. */
  private roomText = "";

  constructor(public info: PricedOrderBean) {
    makeStore<this, "roomIds" | "seatIds">(this, { roomIds: observable, seatIds: observable });
  }

  setInfo(info: PricedOrderBean): void {
    this.info = info;
  }

  get isOffered(): boolean {
    return this.info.in_offline_test === YesOrNoEnum.YES;
  }

  /** Whether the learner picks the seat. Otherwise the school assigns one. */
  get isSeatPicked(): boolean {
    return this.info.is_auto_select === YesOrNoEnum.YES;
  }

  get deposit(): number {
    return this.isJoining ? this.info.bet_price : 0;
  }

  get place(): ExamPlaceBean | undefined {
    return this.info.place_list.find(({ id }) => id === this.placeId);
  }

  /** The room that is shown. */
  get room(): ExamRoomBean | undefined {
    const shown = this.roomIds.get(this.placeId);
    return this.place?.room.find(({ id }) => id === shown) ?? this.place?.room[0];
  }

  /** The picked seat, unless somebody else has taken it. */
  get seat(): SeatBean | undefined {
    const { room } = this;
    const picked = room && this.seatIds.get(room.id);
    return room?.seat.find(
      ({ seat_id, is_select }) => seat_id === picked && is_select !== YesOrNoEnum.YES,
    );
  }

  /** The seat, or only the room while the learner is looking for one. */
  get seatText(): string {
    return this.room && this.seat ? seatTextOf(this.room, this.seat) : this.roomText;
  }

  toggleJoining(): void {
    this.isJoining = !this.isJoining;
  }

  /** Chooses a place, or gives up the chosen one. */
  togglePlace({ id }: ExamPlaceBean): void {
    this.placeId = this.placeId === id ? 0 : id;
    this.roomText = "";
  }

  showRoom(room: ExamRoomBean): void {
    if (!this.place || room === this.room) return;
    this.roomIds.set(this.placeId, room.id);
    this.roomText = room.room_name;
  }

  pickSeat({ seat_id }: SeatBean): void {
    if (this.room) this.seatIds.set(this.room.id, seat_id);
  }
}
