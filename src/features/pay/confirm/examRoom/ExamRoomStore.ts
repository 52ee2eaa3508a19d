import { makeAutoObservable, observableRef } from "mobx";
import { YesOrNoEnum } from "../../../../school/common/constants";
import type {
  ExamPlaceBean,
  ExamRoomBean,
  PricedOrderBean,
  SeatBean,
} from "../../../../school/pay/payBeans";

const seatTextOf = (room: ExamRoomBean, { seat_x, seat_y }: SeatBean) =>
  `${room.room_name} • ${seat_x}排${seat_y}列`;

/** Whether and where the learner sits an exam in person. Each room remembers the seat picked in it. */
export class ExamRoomStore {
  isJoining = false;
  place: ExamPlaceBean | undefined;
  /** The seat, or the room alone while the learner looks for one. */
  seatText = "";
  private readonly rooms = new Map<ExamPlaceBean, ExamRoomBean>();
  private readonly seats = new Map<ExamRoomBean, SeatBean>();

  constructor(readonly info: PricedOrderBean) {
    makeAutoObservable(this, { info: false, place: observableRef }, { autoBind: true });
  }

  get isOffered(): boolean {
    return this.info.in_offline_test === YesOrNoEnum.YES;
  }

  /** Seats are given at random otherwise. */
  get isSeatPicked(): boolean {
    return this.info.is_auto_select === YesOrNoEnum.YES;
  }

  get deposit(): number {
    return this.isJoining ? this.info.bet_price : 0;
  }

  /** The room on show. */
  get room(): ExamRoomBean | undefined {
    return this.place && (this.rooms.get(this.place) ?? this.place.room[0]);
  }

  get seat(): SeatBean | undefined {
    return this.room && this.seats.get(this.room);
  }

  toggleJoining(): void {
    this.isJoining = !this.isJoining;
  }

  /** Chooses a place, or gives up the chosen one. */
  togglePlace(place: ExamPlaceBean): void {
    this.place = this.place === place ? undefined : place;
    this.seatText = this.room && this.seat ? seatTextOf(this.room, this.seat) : "";
  }

  showRoom(room: ExamRoomBean): void {
    if (!this.place || room === this.room) return;
    this.rooms.set(this.place, room);
    this.seatText = this.seat ? seatTextOf(room, this.seat) : room.room_name;
  }

  pickSeat(seat: SeatBean): void {
    if (!this.room) return;
    this.seats.set(this.room, seat);
    this.seatText = seatTextOf(this.room, seat);
  }
}
